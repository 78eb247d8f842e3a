using Tests.Shell;

namespace Tests.Dialogs;

/// <summary>A level that is played in the whole game, with its screen and dialogs, by a finger that presses their buttons.</summary>
sealed class ShownLevel : IDisposable
{
    readonly GameRun run = new();

    /// <param name="tips">Begins with the level's tutorial; without it that is skipped.</param>
    public ShownLevel(int number = 1, int maxDone = 0, int lastUnlocked = 0, bool tips = false)
    {
        run.AcceptPrivacyPolicy();
        (App.Models.MapProgressManager.MaxDoneLevel, App.Models.MapProgressManager.LastUnlockedLevel) = (maxDone, lastUnlocked);
        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[number - 1]);
        Until(() =>
            Screen is LocationScreen { Phase: ViewPhase.Shown } && !Level.Queue.IsQueueBusy()
            && Level.View.TipDialog != null == TipModel.IsTipAvalible(number));
        if (tips) return;
        if (TipModel.IsTipAvalible(number)) Press("skipButton");
        Until(() => Screen is LocationScreen { IsPauseAvaliable: true } && !UIManager.DialogManager.DialogsShown);
    }

    public TestHost Test => run.Test;

    public static Location Level => App.Location!;
    public static BaseScreen? Screen => UIManager.ScreenManager.CurrentScreen;

    public void Until(Func<bool> condition) => Test.Until(condition, 30);

    /// <summary>Waits until the top dialog is one of this class and takes clicks.</summary>
    public D WaitFor<D>() where D : BaseDialog
    {
        Until(() => UIManager.DialogManager.TopDialog is D { buttonsEnabled: true });
        return (D)UIManager.DialogManager.TopDialog!;
    }

    public void Press(string name) => Test.Press(name);

    public void Dispose() => run.Dispose();
}
