namespace Loc.Commands;

/// <summary>Tells the player what the level asks for, and waits until that has been read.</summary>
public sealed class ShowGoalAnnounceCommand : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        var finished = false;
        LevelDialogs.Current.AnnounceGoals(Loc.Model.Goals, () => finished = true);
        while (!finished) yield return Wait.EndOfStep;
    }
}
