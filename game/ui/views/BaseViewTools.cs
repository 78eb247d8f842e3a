namespace Core.UI;

/// <summary>Shortcuts for views that show live values.</summary>
[Spare]
public abstract class BaseViewTools : BaseView
{
    /// <summary>Keeps the text at the value while the view is shown.</summary>
    protected void ActiveText<T>(ActiveData<T> data, Label text, string format) => AddController(new ActiveText<T>(data, text, format));
}
