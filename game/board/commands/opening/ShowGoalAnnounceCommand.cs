namespace Loc.Commands;

/// <summary>Tells the player what the level asks for while the board builds up behind, and waits until both have been seen.</summary>
public sealed class ShowGoalAnnounceCommand : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        var finished = false;
        LevelDialogs.Current.AnnounceGoals(Loc.Model.Goals, () => finished = true);
        yield return Wait.For(new ShowLocationCommand().Execute());
        while (!finished) yield return Wait.EndOfStep;
    }
}
