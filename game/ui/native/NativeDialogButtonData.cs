namespace Core.UI;

/// <summary>One answer of a plain notice.</summary>
/// <param name="dialogAutoClose">The notice closes when the answer is given.</param>
public sealed record NativeDialogButtonData(string caption, Action? action, bool dialogAutoClose);
