namespace Loc.View.Elements.Controllers.Armor;

/// <summary>Can only be hit from behind, except by explosions, which find their way round. The cascade waits until its end has been shown.</summary>
public sealed class SideVulnerableArmor : BaseArmor
{
    static readonly ElementType[] IgnoreDirectionHitOrigins =
    [
        ElementType.AreaBomb, ElementType.RowBomb, ElementType.ColumnBomb, ElementType.FlyBomb, ElementType.HummerBooster, ElementType.ColorBomb,
        ElementType.SpinShooter,
    ];

    protected override bool Dirrect(ElementType origin, Point? startPoint) =>
        !IsSpent && (IgnoreDirectionHitOrigins.Contains(origin) || IsSameDirection(startPoint)) && TakeHit(origin);

    protected override bool Wave(ElementType origin, Point? startPoint) => !IsSpent && IsSameDirection(startPoint) && TakeHit(origin);

    /// <summary>True when the hit started behind the piece, on the line through it.</summary>
    bool IsSameDirection(Point? hitStartPoint)
    {
        if (hitStartPoint is not { } start || Element.Directioner is not { Direction: >= Directions.Up } directioner) return false;
        var way = Element.Point - start;
        return way.Manhattan > 0 && new Point(Math.Sign(way.X), Math.Sign(way.Y)) == DirectionsConfig.GetDirection(directioner.Direction);
    }

    bool TakeHit(ElementType origin)
    {
        var hit = Effects.ShowSideVulnerableHitAnimation(Element.Point, Hp).Pose(Element, vanishes: false);
        Media.PlayBlockerHitSound(Element.Kind.Sound!, Loc.Grid.PanOf(Element.Point));
        if (--Hp > 0) return false;
        GoAfter(hit, () => Leave(origin));
        return true;
    }

    void Leave(ElementType origin)
    {
        Media.PlayBlockerHitSound(BlockerHitSound.SideVulnerableActivation, Loc.Grid.PanOf(Element.Point));
        Effects.ShowSideVulnerableDestroyAnimation(Element.Point).PieceRotation = Element.Renderer.Picture.Rotation;
        DestroySelf(origin);
        Loc.FillGaps();
    }
}
