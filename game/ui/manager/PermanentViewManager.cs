/*
 * Keeps a list of overlays that outlive a single showing. CreatePermanentView makes one hidden and
 * inactive, ShowView and HideView then move it in and out through the TransitionManager, and
 * DestroyPermanentView ends it. The view's Phase decides whether a showing or a hiding has
 * anything to do.
 */
namespace Core.UI.Manager;

/// <summary>The overlays, which are made once and then shown and hidden.</summary>
public sealed class PermanentViewManager : BaseManager
{
    /// <summary>
    /// Lies over the dialog bands, the highest of which starts at 11000 and rises by one with each
    /// dialog.
    /// </summary>
    public const int PERMANENTVIEW_SORTING_ORDER = 12000;

    readonly List<BasePermanentView> views = [];

    /// <summary>Every overlay that exists, in the order of making.</summary>
    public IReadOnlyList<BasePermanentView> Views => views;

    public V CreatePermanentView<V>(int order = PERMANENTVIEW_SORTING_ORDER) where V : BasePermanentView, new()
    {
        var view = CreateView<V>();
        // Listed before ViewCreated runs, so that code called from there already finds it in
        // Views.
        views.Add(view);
        view.ViewCreated();
        view.Active = false;
        view.Canvas.Order = order;
        return view;
    }

    public void ShowView<T>(BasePermanentView instance, float duration) where T : TransitionBase, new()
    {
        TransitionManager.StopAllTweeners(instance);
        if (instance.Active) Log.Info($"PermanentView {instance.GetType().Name} already showed");
        // Only a view in the Created phase is brought in; for one that is already shown the call
        // ends here.
        if (instance.Phase != ViewPhase.Created) return;
        instance.Active = true;
        TransitionManager.Show<T>(instance, duration);
    }

    public void HideView<T>(BasePermanentView instance, float duration) where T : TransitionBase, new()
    {
        TransitionManager.StopAllTweeners(instance);
        instance.Active = false;
        // The object is switched off only when the transition has finished, or the motion would
        // not be seen. A view still in the Created phase has nothing to hide.
        if (instance.Phase != ViewPhase.Created) TransitionManager.Hide<T>(instance, duration).OnFinish += _ => instance.Object.IsOn = false;
    }

    public void DestroyPermanentView(BasePermanentView instance)
    {
        // Removal from the list is the guard: a second call finds nothing and does not end the
        // view twice.
        if (!views.Remove(instance)) return;
        instance.ViewDestroyed();
        instance.Object.Destroy();
    }

    protected override string GetViewFolderPath() => "Prefabs/UI/PermanentViews/";

    /// <summary>Overlays stand at the top of the scene and survive everything.</summary>
    protected override SceneObject? Parent => null;
}
