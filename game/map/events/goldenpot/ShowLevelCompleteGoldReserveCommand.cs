/*
 * Opens the pot dialog and keeps yielding until it has fully hidden. The hide handler sets the
 * flag before calling onClose, so the wait ends only on a later step.
 */
namespace Gameplay.GoldenPot;

/// <summary>Shows what a won level has brought to the pot.</summary>
public sealed class ShowLevelCompleteGoldReserveCommand(GoldenPotGameEvent.PotChange potChange, Action onClose) : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        var finished = false;
        var dialog = UIManager.OpenDialog<GoldenPotAnnounceDialog, AnimateTransition>(DialogOrderLevel.High);
        dialog.OnHideEndEvent += _ =>
        {
            finished = true;
            onClose();
        };
        dialog.Initialize(potChange);
        while (!finished) yield return Wait.Step;
    }
}
