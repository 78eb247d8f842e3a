namespace Loc.Commands;

/// <summary>Praises the last move when it deserves that, then tells the player that the goals are reached.</summary>
public sealed class ShowLevelCompleteAnnounceCommand(LocationData locationData, Action? closeAction) : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        if (Loc.Model.Score.GetComplimentLevel() is > 0 and var level)
        {
            var waitForCompliment = true;
            LevelDialogs.Current.Praise(level, () => waitForCompliment = false);
            while (waitForCompliment) yield return Wait.Step;
        }
        var animationFinished = false;
        LevelDialogs.Current.AnnounceCompleted(locationData, () =>
        {
            closeAction?.Invoke();
            animationFinished = true;
        });
        while (!animationFinished) yield return Wait.EndOfStep;
    }
}
