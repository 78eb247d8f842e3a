namespace Core.UI;

/// <summary>A view over everything that outlives the screens; hidden, it waits to be shown again.</summary>
public abstract class BasePermanentView : BaseView
{
    public void ViewCreated()
    {
        destroyOnHide = false;
        OnViewCreated();
    }

    public void ViewDestroyed() => OnViewDestroyed();

    protected virtual void OnViewCreated() { }

    protected virtual void OnViewDestroyed() { }
}
