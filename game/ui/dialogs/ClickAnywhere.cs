namespace Core.UI;

/// <summary>
/// Ends what needs no answer as soon as the player has seen enough of it. A click that comes too early counts when the dialog stands.
/// </summary>
sealed class ClickAnywhere(BaseDialog dialog) : Component
{
    bool isSeen;

    protected override void OnUpdate()
    {
        isSeen |= dialog.Active && Object.Host.Input.WasPressed;
        if (isSeen && dialog is { Phase: ViewPhase.Shown, Active: true }) dialog.Close();
    }
}
