namespace Core.UI;

/// <summary>A question with two answers. Without an action an answer only closes the dialog.</summary>
public sealed record TwoButtonDialogData(string Title, string Description, string OneButton, string SecondButton)
{
    public Action? OnOneButton { get; init; }
    public Action? OnSecondButton { get; init; }

    /// <summary>The question may be left without an answer.</summary>
    public bool IsUseBackButton { get; init; }

    /// <summary>The texts are keys of the game's texts.</summary>
    public bool UseTranslation { get; init; }
}
