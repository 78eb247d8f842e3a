/// <summary>Asks whether to leave the level.</summary>
public sealed class ConfirmExitDialog : BaseExitDialog;
