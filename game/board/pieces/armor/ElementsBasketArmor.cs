namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Gives up one of the stored sweets for each hit, and fires its own explosion with the last.</summary>
public sealed class ElementsBasketArmor : BaseArmor
{
    /// <summary>Raised for every hit, before the sweet is gone.</summary>
    public event Action? OnExplosionShowed;

    protected override bool Dirrect(ElementType origin, Point? startPoint)
    {
        if (IsSpent) return false;
        ShowExplosionAnimation();
        if (--Hp != 0) return false;
        Loc.Queue.AddIfNotContains(new GravityCommand(simulation: false), StepQueuePriority.Automatch);
        return Element.Exploader!.SendToExecute(StepQueuePriority.Automatch);
    }

    protected override bool Wave(ElementType origin, Point? startPoint)
    {
        if (IsSpent) return false;
        ShowExplosionAnimation();
        return --Hp == 0 && Element.Exploader!.SendToExecute(StepQueuePriority.Automatch);
    }

    /// <summary>The last sweet is counted when the basket itself is removed.</summary>
    void ShowExplosionAnimation()
    {
        if (Hp > 1) Loc.Model.Progress.TotalDestroyedElements.Increment(ElementType.ElementsBasketBlocker);
        OnExplosionShowed?.Invoke();
    }
}
