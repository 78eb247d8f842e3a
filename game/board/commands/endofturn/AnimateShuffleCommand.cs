namespace Loc.Commands;

/// <summary>Announces a shuffle and lets the pieces fly to where they stand now.</summary>
public sealed class AnimateShuffleCommand(float startPause) : LocContext, ICommand
{
    const float PauseBeforeFlight = .4f, PauseAfterwards = .4f, LongestDelay = LocConfig.StepTime * .7f;

    public IEnumerator<Wait> Execute()
    {
        yield return Wait.Seconds(startPause);
        var isAnnounced = false;
        LevelDialogs.Current.AnnounceReshuffle(() => isAnnounced = true);
        yield return Wait.Seconds(PauseBeforeFlight);
        Effects.ShowShuffle(new(Loc.Grid.SizeX, Loc.Grid.SizeY));
        CreatePrimitives();
        while (!isAnnounced) yield return Wait.EndOfStep;
        Loc.Queue.Add(new ProcessFormsCommand(), StepQueuePriority.Automatch);
        yield return Wait.Seconds(PauseAfterwards);
    }

    /// <summary>Each piece sets off after a small delay of its own. The queue waits for all of them.</summary>
    void CreatePrimitives()
    {
        foreach (var point in Loc.Grid.GetEnumerable(Layer.Match))
            if (Shuffler.IsValidForShuffle(point, Loc.Grid))
            {
                var delay = Host.Current.Random.NextSingle() * LongestDelay;
                Loc.Queue.ExecuteSimultaniously(new AnimateElementChangePosition(Loc.Grid[point]!, delay), StepQueuePriority.Automatch);
            }
    }
}
