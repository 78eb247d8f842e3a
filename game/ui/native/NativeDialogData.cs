namespace Core.UI;

/// <summary>A notice about privacy: its answer, and what its links do.</summary>
public sealed record NativeDialogData(LocalizationFieldKey text, NativeDialogButtonData okButton, params Action[] linkActions);
