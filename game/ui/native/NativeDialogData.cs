namespace Core.UI;

/// <summary>A notice about privacy: its answer, and what its links do.</summary>
/// <param name="text">The key of what it says.</param>
public sealed record NativeDialogData(string text, NativeDialogButtonData okButton, params Action[] linkActions);
