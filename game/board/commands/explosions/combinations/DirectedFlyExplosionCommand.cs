namespace Loc.Commands.Explosions;

/// <summary>A fly bomb carries a line bomb away, which clears a whole line there.</summary>
public sealed class DirectedFlyExplosionCommand : FlyingExplosionCommand
{
    Point direction;

    protected override ElementType Cargo => ElementType.FlyPlusLine;

    protected override GyperExplosionType Score => GyperExplosionType.DIRECTION_FLY;

    public override void Initialize(Element element1, Element element2)
    {
        base.Initialize(element1, element2);
        direction = ((element1 as DirectedBomb) ?? (DirectedBomb)element2).Direction;
    }

    protected override ConfiguredDragonBonesAnimation ShowMeeting() => Effects.ShowFlyPlusLineMatchAnimation(matchPoint, matchColor);

    protected override ExplosionCommand OnFirstBombHit(Point p) => new DirectedExplosionCommand(p, direction, matchColor);
}
