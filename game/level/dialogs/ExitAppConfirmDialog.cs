/// <summary>Asks whether to leave the level, in the words for the whole game.</summary>
public sealed class ExitAppConfirmDialog : BaseExitDialog;
