namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Gives up one of the stored sweets for each hit, and fires its own explosion with the last.</summary>
public sealed class ElementsBasketArmor : BaseArmor
{
    protected override bool Dirrect(ElementType origin, Point? startPoint)
    {
        if (IsSpent) return false;
        GiveSweet();
        if (--Hp != 0) return false;
        Loc.Queue.AddIfNotContains(new GravityCommand(), StepQueuePriority.Automatch);
        return Element.Exploader!.SendToExecute(StepQueuePriority.Automatch);
    }

    protected override bool Wave(ElementType origin, Point? startPoint)
    {
        if (IsSpent) return false;
        GiveSweet();
        return --Hp == 0 && Element.Exploader!.SendToExecute(StepQueuePriority.Automatch);
    }

    /// <summary>The last sweet is counted when the basket itself is removed.</summary>
    void GiveSweet()
    {
        if (Hp <= 1) return;
        Loc.Model.Progress.TotalDestroyedElements.Increment(ElementType.ElementsBasketBlocker);
        Loc.View.AnimationCenter.CheckPointAnimation(Element);
    }
}
