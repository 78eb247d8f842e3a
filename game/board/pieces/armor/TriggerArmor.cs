namespace Loc.View.Elements.Controllers.Armor;

/// <summary>A light that any hit switches on for good. It never leaves the board.</summary>
public sealed class TriggerArmor : BaseArmor
{
    public bool IsTriggered { get; private set; }

    public override void OnAdd()
    {
        base.OnAdd();
        IsTriggered = false;
        Element.Renderer.ShowSprite(0);
    }

    /// <summary>The light was switched on before.</summary>
    public void StayLit()
    {
        IsTriggered = true;
        Element.Renderer.ShowSprite(1);
        Shine();
    }

    protected override bool Dirrect(ElementType origin, Point? startPoint) => Trigger(origin);

    protected override bool Wave(ElementType origin, Point? startPoint) => Trigger(origin);

    protected override bool ForceKill(ElementType origin) => Trigger(origin);

    protected override bool UndetectableKill(ElementType origin) => true;

    bool Trigger(ElementType origin)
    {
        if (IsTriggered) return true;
        IsTriggered = true;
        Loc.Model.Score.HitElement(Element.Type, Hp, origin, Element.Point);
        Element.Renderer.ShowSprite(1);
        Run(LightUp());
        PlaySound();
        Loc.Model.Progress.TotalTriggeredElements.Increment(Element.Type);
        Loc.LocScreen?.RefreshGoals();
        return true;
    }

    IEnumerator<Wait> LightUp()
    {
        yield return Effects.ShowTriggerActivation(Element.Point).Pose(Element).Ended;
        Shine();
    }

    void Shine() => Effects.ShowTriggerIdle(Element.Point).Pose(Element);
}
