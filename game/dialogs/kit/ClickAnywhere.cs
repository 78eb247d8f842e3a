/// <summary>Ends what needs no answer as soon as the player has seen enough of it.</summary>
sealed class ClickAnywhere(BaseDialog dialog) : Component
{
    protected override void OnUpdate()
    {
        if (dialog is { Phase: ViewPhase.Shown, Active: true } && Object.Host.Input.WasPressed) dialog.Close();
    }
}
