namespace Core.UI;

/// <summary>
/// Leads a view from the begin of its show or hide to the end, in real time. Each use reports its finish exactly once: from a later step,
/// or inside <see cref="Cancel"/>.
/// </summary>
public abstract class TransitionBase
{
    public event Action? OnShowFinish;
    public event Action? OnHideFinish;

    /// <summary>Raised before the view itself hears of the finish.</summary>
    public event Action<TransitionBase>? OnFinish;

    public bool IsShowing { get; private set; }
    public bool IsHiding { get; private set; }
    public BaseView View { get; private set; } = null!;

    public void Show(BaseView view, float duration)
    {
        (View, IsShowing) = (view, true);
        Begin(duration);
    }

    public void Hide(BaseView view, float duration)
    {
        (View, IsHiding) = (view, true);
        Begin(duration);
    }

    /// <summary>Finishes at once.</summary>
    public void Cancel()
    {
        if (!IsShowing && !IsHiding) return;
        Stop();
        Finish();
    }

    /// <summary>Begins the motion, which calls <see cref="Finish"/> at its end.</summary>
    protected abstract void Play(float duration);

    /// <summary>Ends the motion without a report.</summary>
    protected abstract void Stop();

    /// <summary>A view may have gone while it was told to come or go. Nothing moves on it any more, and so nothing would end.</summary>
    void Begin(float duration)
    {
        if (View.Phase == ViewPhase.Gone) DelayedCalls.AddDelayedAction(Finish, 0);
        else Play(duration);
    }

    /// <summary>Whatever goes wrong in a handler, the view still reaches its next phase.</summary>
    protected void Finish()
    {
        if (!IsShowing && !IsHiding) return;
        var own = IsShowing ? OnShowFinish : OnHideFinish;
        IsShowing = IsHiding = false;
        OnFinish.SafeInvoke(this);
        if (own != null) Host.Current.Try(own);
    }
}
