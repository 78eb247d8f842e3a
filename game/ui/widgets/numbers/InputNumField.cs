using System.Globalization;

namespace Core.UI;

/// <summary>Lets the number of a field be typed as well.</summary>
public sealed class InputNumField : Component
{
    [Bind] readonly TextEntry inputText = null!;
    [Bind] readonly NumField numfield = null!;

    protected override void OnCreated()
    {
        Show(numfield);
        inputText.Changed += OnTyped;
        numfield.OnValueChange += Show;
    }

    void Show(NumField field) => inputText.Text = field.Value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Only the digits count; without any, and with too many, the number stays.</summary>
    void OnTyped(string text)
    {
        var digits = string.Concat(text.Where(char.IsAsciiDigit));
        if (int.TryParse(digits, CultureInfo.InvariantCulture, out var value)) numfield.Value = value;
        else Log.Info($"\"{text}\" is no number.");
    }
}
