namespace Loc.View.Elements.Controllers.Armor;

/// <summary>One cell of a larger piece: it passes every hit on to the piece as a whole.</summary>
public sealed class SubordinateArmor : BaseArmor
{
    /// <summary>The armor of the whole piece.</summary>
    public BaseArmor? CoordinatorArmor { get; set; }

    public ElementType GetCoordinateType() => CoordinatorArmor?.Element.Type ?? ElementType.Null;

    protected override bool Dirrect(ElementType origin, Point? startPoint) => PassOn(origin, HitType.Dirrect, startPoint);

    protected override bool Wave(ElementType origin, Point? startPoint) => PassOn(origin, HitType.Wave, startPoint);

    bool PassOn(ElementType origin, HitType type, Point? startPoint) =>
        CoordinatorArmor?.Hit(origin, type, startPoint, subordinateHit: true) ?? false;
}
