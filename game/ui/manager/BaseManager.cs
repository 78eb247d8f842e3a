namespace Core.UI.Manager;

/// <summary>Makes views of the layouts that have their names.</summary>
public abstract class BaseManager
{
    const string RootName = "UI";

    public const string SORTING_LAYER = Layers.Default;

    /// <summary>Views can't be made before their layouts are known.</summary>
    protected BaseManager() => Host.One<ViewTemplates>();

    public TransitionManager TransitionManager { get; } = new();

    /// <summary>The parent of all screens and dialogs.</summary>
    public static SceneObject UiTransform
    {
        get
        {
            if (Host.Current.Scene.Find(RootName) is { IsLeaving: false } known) return known;
            var root = new SceneObject(RootName);
            root.Lay().Fill();
            return root;
        }
    }

    /// <summary>The view's layout is there and whole.</summary>
    public bool HasLayout<V>() where V : BaseView => Host.Current.Templates.Has(GetViewFolderPath() + typeof(V).Name);

    public V CreateView<V>() where V : BaseView, new()
    {
        var made = Spawn(GetViewFolderPath() + typeof(V).Name);
        // A view without a layout is empty, but it can still be opened and closed.
        var view = Binder.Attach<V>(made);
        made.IsOn = false;
        return view;
    }

    /// <summary>Makes the template ready, so that the view can be created without a pause, and passes its path on.</summary>
    public IEnumerator<Wait> LoadResourceAsync<V>(Action<string> loadCallback) where V : BaseView
    {
        var path = GetViewFolderPath() + typeof(V).Name;
        Host.Current.Templates.Has(path);
        yield return Wait.Step;
        loadCallback(path);
    }

    public IEnumerator<Wait> CreateViewAsync<V>(Action<V> loadCallback) where V : BaseView, new()
    {
        yield return Wait.For(LoadResourceAsync<V>(_ => loadCallback(CreateView<V>())));
    }

    protected abstract string GetViewFolderPath();

    /// <summary>Where a new view belongs in the scene; null is its top.</summary>
    protected virtual SceneObject? Parent => UiTransform;

    SceneObject Spawn(string path)
    {
        var made = Host.Current.Templates.Create(path, Parent);
        if (made.Area == null) made.Lay().Fill();
        return made;
    }
}
