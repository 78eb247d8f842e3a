namespace Loc.Commands.Boosters;

/// <summary>A blast of three by three cells, at the moment at which the bomb's picture strikes.</summary>
public sealed class BombBoosterCommand(Point point, Action<Point, BoosterType>? onCompleteAction)
    : BaseBoosterCommand(point, BoosterType.BombBooster, onCompleteAction)
{
    const int BlastColor = 3;

    ConfiguredDragonBonesAnimation animation = null!;
    bool hasStruck;

    public override IEnumerator<Wait> Execute()
    {
        Show?.PlayAreaBlow();
        Show?.PlayUseBoosterAtPoint(point);
        animation = Effects.ShowBombBooster(point, OnAnimationComplete);
        animation.AddFrameEvent(OnKillFrame);
        yield break;
    }

    void OnKillFrame(string name)
    {
        if (name == KILL_EVENT_NAME) Strike();
    }

    void Strike()
    {
        if (hasStruck) return;
        hasStruck = true;
        animation.RemoveFrameEvent(OnKillFrame);
        Loc.Queue.ExecuteSimultaniously(new AreaExplosionCommand(point, BlastColor, 1, 1), StepQueuePriority.Automatch);
        Settle();
    }

    /// <summary>A picture without the moment of the blow still strikes, at its end.</summary>
    void OnAnimationComplete()
    {
        Strike();
        Complete();
        Show?.FinishUseBooster();
    }
}
