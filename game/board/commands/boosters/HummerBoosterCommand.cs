namespace Loc.Commands.Boosters;

/// <summary>One blow on one cell.</summary>
public sealed class HummerBoosterCommand(Point point, Action<Point, BoosterType>? onCompleteAction)
    : BaseBoosterCommand(point, BoosterType.HummerBooster, onCompleteAction)
{
    const float Rest = 1;

    protected override IEnumerator<Wait> Use(IBoosterShow? show)
    {
        if (show != null)
        {
            var hasPunched = false;
            show.PlayPetPunch(Point, () => hasPunched = true);
            show.PlayUseBoosterAtPoint(Point);
            yield return Wait.Until(() => hasPunched || show.IsReallyNull());
        }
        Effects.ShowFlyBombHit(Point);
        Loc.Grid.Hit(Point, ElementType.HummerBooster, HitType.Dirrect);
        Settle();
        Loc.Queue.AddIfNotRepeat(new PauseCommand(Rest), StepQueuePriority.Automatch);
    }
}
