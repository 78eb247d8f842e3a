namespace Core.UI;

/// <summary>Runs the shows and hides of one manager's views.</summary>
public sealed class TransitionManager
{
    readonly List<TransitionBase> liveTransitions = [];

    public T Show<T>(BaseView view, float showDuration) where T : TransitionBase, new()
    {
        view.ShowBegin();
        var transition = Begin<T>();
        transition.OnShowFinish += view.ShowEnd;
        transition.Show(view, showDuration);
        return transition;
    }

    /// <summary>A show that is still running is finished first, so that its end can't come over the hide.</summary>
    public T Hide<T>(BaseView view, float hideDuration) where T : TransitionBase, new()
    {
        StopAllTweeners(view);
        view.HideBegin();
        var transition = Begin<T>();
        transition.OnHideFinish += view.HideEnd;
        transition.Hide(view, hideDuration);
        return transition;
    }

    /// <summary>Finishes everything that runs on this view, at once.</summary>
    public void StopAllTweeners(BaseView view)
    {
        foreach (var transition in liveTransitions.ToList())
            if (transition.View == view) transition.Cancel();
    }

    T Begin<T>() where T : TransitionBase, new()
    {
        var transition = new T();
        liveTransitions.Add(transition);
        transition.OnFinish += finished => liveTransitions.Remove(finished);
        return transition;
    }
}
