namespace Core.UI;

/// <summary>A plain notice: what it says, and its answers.</summary>
public sealed class NativeInfoDialogData(string title, string description)
{
    public NativeInfoDialogData(LocalizationFieldKey title, LocalizationFieldKey description) : this(title.Translate(), description.Translate()) { }

    public string Title => title;
    public string Description => description;

    /// <summary>The notice may be left without an answer.</summary>
    public bool IsUseBackButton { get; init; }

    /// <summary>The texts are keys of the game's texts.</summary>
    public bool UseTranslation { get; init; }

    public List<NativeDialogButtonData> buttons { get; } = [];

    public NativeInfoDialogData AddButton(LocalizationFieldKey caption, Action? action, bool dialogAutoClose) =>
        AddButton(caption.Translate(), action, dialogAutoClose);

    public NativeInfoDialogData AddButton(string caption, Action? action, bool dialogAutoClose)
    {
        buttons.Add(new(caption, action, dialogAutoClose));
        return this;
    }
}
