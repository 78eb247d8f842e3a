namespace Loc.Commands.Boosters;

/// <summary>A blast of three by three cells, at the moment at which the bomb's picture strikes.</summary>
public sealed class BombBoosterCommand(Point point, Action<Point, BoosterType>? onCompleteAction)
    : BaseBoosterCommand(point, BoosterType.BombBooster, onCompleteAction)
{
    const int BlastColor = 3;

    protected override IEnumerator<Wait> Use(IBoosterShow? show)
    {
        show?.PlayAreaBlow();
        show?.PlayUseBoosterAtPoint(Point);
        var bomb = Effects.ShowBombBooster(Point);
        yield return bomb.Reaches(KILL_EVENT_NAME);
        Loc.Queue.ExecuteSimultaniously(new AreaExplosionCommand(Point, BlastColor, 1, 1), StepQueuePriority.Automatch);
        Settle();
        yield return bomb.Ended;
    }
}
