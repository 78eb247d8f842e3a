namespace Loc.Commands.Boosters;

/// <summary>One blow on one cell.</summary>
public sealed class HummerBoosterCommand(Point point, Action<Point, BoosterType>? onCompleteAction)
    : BaseBoosterCommand(point, BoosterType.HummerBooster, onCompleteAction)
{
    const float Rest = 1;

    public override IEnumerator<Wait> Execute()
    {
        if (Show is { } show)
        {
            show.PlayPetPunch(point, OnAnimationComplete);
            show.PlayUseBoosterAtPoint(point);
        }
        else OnAnimationComplete();
        yield return Wait.Step;
    }

    void OnAnimationComplete()
    {
        if (IsCompleted) return;
        Effects.ShowFlyBombHit(point);
        Loc.Grid.Hit(point, ElementType.HummerBooster, HitType.Dirrect);
        Settle();
        Loc.Queue.AddIfNotRepeat(new PauseCommand(Rest), StepQueuePriority.Automatch);
        Complete();
    }
}
