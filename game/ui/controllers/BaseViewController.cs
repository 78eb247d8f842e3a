namespace Core.UI;

public abstract class BaseViewController : IViewController
{
    public virtual void Subscribe() => OnSubscribe();

    public virtual void Unsubscribe() => OnUnsubscribe();

    public virtual void Update() => OnUpdate();

    protected virtual void OnSubscribe() { }

    protected virtual void OnUnsubscribe() { }

    protected virtual void OnUpdate() { }
}
