namespace Loc.View;

/// <summary>A possible move, shown until it is hidden: its cells glow, and its two pieces lean towards each other now and then.</summary>
sealed class BoardHint
{
    readonly HintData hint;
    readonly List<DragonBonesAnimation> glows;
    readonly Tween wobble;

    public BoardHint(HintData hint)
    {
        this.hint = hint;
        glows = hint.HighlightPoints.ConvertAll(point => (DragonBonesAnimation)DragonBonesAnimator.Instance.ShowHintAnimation(point));
        wobble = new Sequence(App.Location!.View.ElementsPool.Container).Call(Wobble).Wait(AnimationsConfig.HintDuration).Repeat();
    }

    public void Hide()
    {
        wobble.Kill();
        foreach (var glow in glows) glow.StopAnimation();
        glows.Clear();
    }

    void Wobble()
    {
        var (main, other) = (hint.CorrectElement, hint.WrongElement);
        var way = other.Point - main.Point;
        if (way.Manhattan != 1) return;
        main.Tweener.AnimateHint(way, true);
        other.Tweener.AnimateHint(-way, false);
    }
}
