namespace Core.UI;

/// <summary>Writes a fixed number into a text once; no number, and 0, leave the text alone.</summary>
[Spare]
public sealed class IntToText : BaseViewController
{
    readonly int? data;
    readonly Label field;
    readonly string format;
    int value;

    public IntToText(int? data, Label field, string format)
    {
        (this.data, this.field, this.format) = (data, field, format);
        Update();
    }

    protected override void OnUpdate()
    {
        if (data is not { } wanted || wanted == value) return;
        field.Text = string.Format(TextUtils.Spaced, format, wanted);
        value = wanted;
    }
}
