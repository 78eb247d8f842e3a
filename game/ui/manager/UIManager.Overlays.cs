/*
 * Reaches the overlays by class or by instance and passes the work on to the PermanentViewManager.
 * The forms by class go through GetPermanentView and never make an overlay, so CreatePermanentView
 * has to come first; without it they do nothing.
 */
namespace Core.UI.Manager;

public static partial class UIManager
{
    public static V CreatePermanentView<V>(int order = PermanentViewManager.PERMANENTVIEW_SORTING_ORDER) where V : BasePermanentView, new() =>
        PermanentViewManager.CreatePermanentView<V>(order);

    /// <summary>The overlay of this class that was made last, or null.</summary>
    public static V? GetPermanentView<V>() where V : BasePermanentView => PermanentViewManager.Views.OfType<V>().LastOrDefault(view => view.IsAlive);

    /// <summary>
    /// Null tells the caller that no living overlay of this class exists. A view that comes back
    /// was not necessarily shown anew, since ShowView passes over one that is not in the Created
    /// phase.
    /// </summary>
    public static V? ShowPermanentView<V, T>(float duration) where V : BasePermanentView where T : TransitionBase, new()
    {
        var view = GetPermanentView<V>();
        if (view != null) ShowPermanentView<T>(view, duration);
        return view;
    }

    public static V? HidePermanentView<V, T>(float duration) where V : BasePermanentView where T : TransitionBase, new()
    {
        var view = GetPermanentView<V>();
        if (view != null) HidePermanentView<T>(view, duration);
        return view;
    }

    public static void ShowPermanentView<T>(BasePermanentView instance, float duration) where T : TransitionBase, new() =>
        PermanentViewManager.ShowView<T>(instance, duration);

    public static void HidePermanentView<T>(BasePermanentView instance, float duration) where T : TransitionBase, new() =>
        PermanentViewManager.HideView<T>(instance, duration);

    /// <summary>
    /// Ends only the overlay made last. An older one of the same class stays and is what
    /// GetPermanentView finds next.
    /// </summary>
    [Spare] public static void DestroyPermanentView<V>() where V : BasePermanentView
    {
        if (GetPermanentView<V>() is { } view) DestroyPermanentView(view);
    }

    [Spare] public static void DestroyPermanentView(BasePermanentView instance) => PermanentViewManager.DestroyPermanentView(instance);
}
