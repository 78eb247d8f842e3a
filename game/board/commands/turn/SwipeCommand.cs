namespace Loc.Commands;

/// <summary>The player's move: two bombs react, or the pieces change places, for good only when that makes a figure.</summary>
public sealed class SwipeCommand(Point point, Point dir) : LocContext, ICommand
{
    /// <summary>Seconds in which two pieces change places.</summary>
    public static float MoveTime => .25f / LocConfig.TimeScale;

    public Point OtherPoint => point + dir;

    public IEnumerator<Wait> Execute()
    {
        if (Loc.State != LocState.Play) yield break;
        Loc.View.HintTweeners.PauseHintTweeners();
        if (TrySwipeExplossion()) yield break;
        Media.Sfx.PlaySound(Media.Config.LocationSounds.Swap, pan: Loc.Grid.PanOf(point));
        Loc.View.ActiveShadow.SetTarget(point, true);
        Replace(to: OtherPoint);
        AffectNearOnReplace();
        yield return Wait.Seconds(MoveTime);
        yield return Loc.Resumed;
        if (TryMatch())
        {
            Loc.View.ActiveShadow.SetTarget(null, false);
            yield break;
        }

        Media.Sfx.PlaySound(Media.Config.LocationSounds.WrongSwap, pan: Loc.Grid.PanOf(point));
        Loc.View.ActiveShadow.SetTarget(OtherPoint, false);
        Loc.EventBus.StartCycle(false);
        Replace(to: point);
        Loc.View.HintTweeners.RestartHintTweeners();
        yield return Wait.Seconds(MoveTime);
        Loc.Grid[point]?.Tweener.Refuse();
        Loc.View.ActiveShadow.SetTarget(null, false);
    }

    bool TrySwipeExplossion()
    {
        var reactions = Loc.Model.Config.Reactions;
        var (first, second) = (Loc.Grid[point], Loc.Grid[OtherPoint]);
        if (first == null || second == null) return false;
        ExplosionCommand? command = reactions.ConstructSimpleReactionCommand(first, second) ?? reactions.FindGyperReartionCommand(first, second);
        if (command == null) return false;
        Loc.Queue.ExecuteSimultaniously(command, StepQueuePriority.Automatch);
        OnSwipeSuccess();
        return true;
    }

    bool TryMatch()
    {
        var matches = Loc.Core.FindMatchesList(false);
        if (matches.Count == 0) return false;
        UpdateSpawnPoints(matches);
        Loc.Queue.Add(new AutoMatchCommand(matches), StepQueuePriority.Automatch);
        OnSwipeSuccess();
        return true;
    }

    /// <summary>A bomb stands where the player's hand left a piece; the dragged piece's own cell comes first.</summary>
    void UpdateSpawnPoints(List<MatchResult> matches)
    {
        foreach (var match in matches)
            if (match.Points.Contains(point)) match.SpawnPoint = point;
            else if (match.Points.Contains(OtherPoint)) match.SpawnPoint = OtherPoint;
    }

    void OnSwipeSuccess()
    {
        Loc.EventBus.DispatchSwipeSuccess(Loc.Grid[point]!, Loc.Grid[OtherPoint]!);
        Loc.View.HintTweeners.RestartHintTweeners();
        Loc.EventBus.StartCycle(true);
    }

    /// <param name="to">Where the player's piece goes. It passes before the other.</param>
    void Replace(Point to)
    {
        Loc.Grid.Exchange(point, OtherPoint);
        Loc.Grid[point]?.Tweener.ApplyPosition(MoveTime, Ease.InOutCubic);
        Loc.Grid[OtherPoint]?.Tweener.ApplyPosition(MoveTime, Ease.InOutCubic);
        if (Loc.Grid[to] is not { } piece) return;
        piece.Renderer.SortingOrder++;
        piece.Input?.PassOn(MoveTime);
    }

    /// <summary>The pieces around the swap jump away from its middle.</summary>
    void AffectNearOnReplace()
    {
        var middle = (point.ToVector() + OtherPoint.ToVector()) / 2;
        var (minX, minY) = (Math.Min(point.X, OtherPoint.X), Math.Min(point.Y, OtherPoint.Y));
        var (maxX, maxY) = (Math.Max(point.X, OtherPoint.X), Math.Max(point.Y, OtherPoint.Y));
        for (var x = minX - 1; x <= maxX + 1; x++)
            for (var y = minY - 1; y <= maxY + 1; y++)
            {
                var near = new Point(x, y);
                if (near == point || near == OtherPoint || !Loc.Grid.Exist(near)) continue;
                Loc.Grid[near]?.Tweener.JumpInDirection(Vector2.Normalize(near.ToVector() - middle), 1);
            }
    }
}
