namespace Loc.View;

/// <summary>
/// A possible move, shown until it is hidden: a line runs around its cells, and its two pieces lean towards each other now and then.
/// </summary>
sealed class BoardHint : LocContext
{
    readonly HintData hint;
    readonly List<DragonBonesAnimation> glows;

    public BoardHint(HintData hint)
    {
        this.hint = hint;
        glows = hint.HighlightPoints.ConvertAll(point => (DragonBonesAnimation)Effects.ShowHintAnimation(point));
        Action? wobble = Wobble;
        foreach (var point in hint.HighlightPoints)
        {
            var view = Loc.View.ElementsPool.GetObject<HintCellView>(Effector.HintCellPatch)!;
            view.Show(point, hint.HighlightPoints, wobble);
            Loc.View.HintViews.Add(view);
            wobble = null;
        }
    }

    public void Hide()
    {
        foreach (var glow in glows) glow.StopAnimation();
        foreach (var view in Loc.View.HintViews) view.Hide();
        glows.Clear();
        Loc.View.HintViews.Clear();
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
