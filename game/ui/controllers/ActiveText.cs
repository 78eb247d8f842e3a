namespace Core.UI;

/// <summary>Shows a live value in a text, which follows it while the view is shown.</summary>
public class ActiveText<T> : BaseViewController
{
    public ActiveText(ActiveData<T> data, Label text, string format)
    {
        (Data, Text, Format) = (data, text, format);
        OnDataUpdate(data.Value);
    }

    protected ActiveData<T> Data { get; }
    protected Label Text { get; }
    protected string Format { get; }

    protected override void OnSubscribe() => Data.UpdateEvent += OnDataUpdate;

    protected override void OnUnsubscribe() => Data.UpdateEvent -= OnDataUpdate;

    protected virtual void OnDataUpdate(T value) => Text.Text = string.Format(TextUtils.Spaced, Format, value);
}
