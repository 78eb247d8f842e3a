namespace Loc.Commands;

/// <summary>Opens the dialog that shows how the level ended.</summary>
public sealed class ShowLevelCompleteDialogCommand(CompleteLevelData completeData) : LocContext, IAsyncCommand
{
    public bool IsCompleted { get; private set; }

    public IEnumerator<Wait> Execute()
    {
        yield return Wait.Step;
        yield return Wait.For(LevelDialogs.Current.ShowResult(completeData));
        yield return Wait.Seconds(LocConfig.StepTime * .5f);
        IsCompleted = true;
    }
}
