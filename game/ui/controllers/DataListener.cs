namespace Core.UI;

/// <summary>Hears every new value.</summary>
public sealed class DataListener<T>(ActiveData<T> data, Action<T> handler) : BaseViewController
{
    protected override void OnSubscribe() => data.UpdateEvent += handler;

    protected override void OnUnsubscribe() => data.UpdateEvent -= handler;
}
