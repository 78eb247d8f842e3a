namespace Loc.Commands;

/// <summary>A won board tips over and drops out of the picture; then the result is shown. After a loss it is shown at once.</summary>
public sealed class ShowLevelCompletePreDialogCommand(CompleteLevelData completeData) : LocContext, IAsyncCommand
{
    const float duration = .5f, Lean = 3, Sideways = 40;

    public bool IsCompleted { get; private set; }

    public IEnumerator<Wait> Execute()
    {
        if (!completeData.Win)
        {
            ShowResult();
            yield break;
        }
        var screen = Loc.LocScreen;
        screen?.AnimateHidePanels(duration * .5f);
        yield return Wait.Step;
        // A window that changes its shape would fetch the board back.
        Loc.View.GridPositioner.Enabled = false;
        var board = Loc.View.ElementsPool.Container;
        board.TurnTo(Lean, duration);
        yield return Wait.Step;
        var exit = new Sequence(board)
            .Append(board.MoveBy(new(0, -board.Host.Screen.Size.Y), duration * 1.2f).Eased(Ease.InBack))
            .Join(board.MoveBy(new(Sideways * board.Scale.X, 0), duration));
        if (screen != null) exit.CallAt(duration * .75f, screen.AnimateDropDown);
        exit.Then(ShowResult);
    }

    void ShowResult()
    {
        Loc.Queue.ExecuteSimultaniously(new ShowLevelCompleteDialogCommand(completeData), StepQueuePriority.Automatch);
        IsCompleted = true;
    }
}
