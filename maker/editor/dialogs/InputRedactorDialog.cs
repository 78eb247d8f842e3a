using SkiaSharp;

namespace Redactor;

/// <summary>Asks for a text.</summary>
public sealed class InputRedactorDialog : BaseRedactorDialog
{
    static readonly SKColor missing = new(255, 190, 190);

    [Bind] readonly Label titleText = null!, infoText = null!;
    [Bind] readonly TextEntry inputField = null!;

    public event Action<string>? InputEvent;

    public void Initialize(string title, string information, string defaultText) =>
        (titleText.Text, infoText.Text, inputField.Text) = (title, information, defaultText);

    protected override void OnConfirm()
    {
        if (inputField.Text == "") inputField.Object.Get<Box>()!.Colour = missing;
        else InputEvent?.Invoke(inputField.Text);
    }
}
