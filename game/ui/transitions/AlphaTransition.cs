namespace Core.UI;

/// <summary>Fades the whole view.</summary>
public sealed class AlphaTransition : TransitionBase
{
    Tween? tweener;

    protected override void Play(float duration)
    {
        var group = View.Object.GetOrAdd<Group>();
        group.Alpha = IsShowing ? 0 : 1;
        tweener = group.FadeTo(IsShowing ? 1 : 0, duration).InRealTime().Then(Finish);
    }

    protected override void Stop() => tweener?.Kill();
}
