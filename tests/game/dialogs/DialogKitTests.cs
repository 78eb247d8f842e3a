using Tests.Shell;

namespace Tests.Dialogs;

public sealed class DialogKitTests : IDisposable
{
    readonly GameRun run = new();

    public DialogKitTests() => run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is HomeScreen { Phase: ViewPhase.Shown });

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(false, "confirmButton", "yes")]
    [InlineData(true, "confirmButton", "no")]
    [InlineData(true, "cancelButton", "yes")]
    public void A_question_is_answered_once_it_has_gone(bool isPositive, string button, string answer)
    {
        var heard = "";
        var dialog = UIManager.OpenDialog<ConfirmDialog, AnimateTransition>();
        dialog.Initialize(nameof(LocalizationFieldKey.exit_game));
        (dialog.IsPositive, dialog.confirmAction, dialog.cancelAction) = (isPositive, () => heard += "yes", () => heard += "no");
        run.Test.Press(button);
        Assert.Equal("", heard);
        run.Test.Until(() => !dialog.IsAlive);
        Assert.Equal(answer, heard);
    }

    [Fact]
    public void A_waiting_dialog_gives_up_by_itself_only_when_it_may()
    {
        var patient = UIManager.OpenDialog<GameBlockerDialog>();
        var other = UIManager.OpenDialog<GameBlockerDialog>();
        var calls = 0;
        (patient.AutoClose, other.CloseDelay) = (false, 2);
        other.OnAutoClose += () => calls++;
        run.Test.Seconds(4);
        Assert.Equal((true, false, 1), (patient.IsAlive, other.IsAlive, calls));
    }
}
