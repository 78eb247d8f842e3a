namespace Loc.Commands.Explosions;

/// <summary>A fly bomb carries an area bomb away, and flies on to another target when that has gone off.</summary>
public sealed class AreaFlyExplosionCommand : FlyingExplosionCommand
{
    protected override ElementType Cargo => ElementType.FlyPlusArea;

    protected override GyperExplosionType Score => GyperExplosionType.AREA_FLY;

    protected override ConfiguredDragonBonesAnimation ShowMeeting() => Effects.ShowFlyPlusAreaMatchAnimation(matchPoint, matchColor);

    protected override ExplosionCommand OnFirstBombHit(Point p)
    {
        Loc.Queue.ExecuteSimultaniously(new FlyPartExplosionCommand(p, matchColor), StepQueuePriority.Automove);
        return new AreaExplosionCommand(p, matchColor, 1, 1);
    }
}
