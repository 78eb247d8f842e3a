/// <summary>A notice about privacy: its answer, and what its links do.</summary>
public sealed record NativeDialogData(NativeDialogButtonData okButton, params Action[] linkActions);
