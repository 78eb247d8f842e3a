namespace Loc.Commands;

/// <summary>A won board tips over and drops out of the picture; then the result is shown. After a loss it is shown at once.</summary>
public sealed class ShowLevelCompletePreDialogCommand(CompleteLevelData completeData) : AsyncCommand
{
    const float duration = .5f, Lean = 3, Sideways = 40;

    protected override IEnumerator<Wait> Work()
    {
        if (completeData.Win)
        {
            yield return Wait.For(Leave());
            // Whatever still goes off there would only be heard.
            Loc.Queue.Stop();
        }
        Loc.Queue.ExecuteSimultaniously(new ShowLevelCompleteDialogCommand(completeData), StepQueuePriority.Automatch);
    }

    IEnumerator<Wait> Leave()
    {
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
        // The result begins to show as the last rows drop out of sight.
        yield return Wait.Seconds(duration);
    }
}
