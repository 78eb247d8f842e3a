/*
 * Shows the caption of one answer and hands the whole data back through OnClick, so one listener
 * can serve several buttons.
 */
namespace Core.UI;

public sealed class NativeDialogButton : DataContextItem<NativeDialogButtonData>
{
    [Bind] readonly Label text = null!;

    public event Action<NativeDialogButtonData>? OnClick;

    [Spare] public Label Text => text;

    protected override void OnInitialize()
    {
        text.Text = ContextData.caption;
        AddController(Object.Get<Button>()!, () => OnClick.SafeInvoke(ContextData));
    }
}
