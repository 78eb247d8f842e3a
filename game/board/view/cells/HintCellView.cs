namespace Loc.View;

/// <summary>A cell of a hinted move, with its part of the line around all of them, which comes and goes until it is hidden.</summary>
public sealed class HintCellView : CellWithOuterEdgesBase
{
    const float Fade = .25f * AnimationsConfig.HintDuration;

    List<Point> hintCells = [];
    Tween? animSequences;

    protected override string EdgePicture => "specials/hint-";

    protected override int EdgeOrder => SortingHelper.GetSortingOrder(Layer.Blocker, 1);

    /// <param name="onLoop">Called each time that the line begins to appear.</param>
    public void Show(Point cell, List<Point> hintCells, Action? onLoop)
    {
        Stop();
        this.hintCells = hintCells;
        Place(cell);
        SetEdgesAlpha(0);
        Refresh();
        var tweens = Object.Host.Tweens;
        var loop = new Sequence(Object);
        if (onLoop != null) loop.Call(onLoop);
        animSequences = loop
            .Append(tweens.Number(0, 1, Fade, Glow, Object))
            .Append(tweens.Number(1, 0, Fade, Glow, Object))
            .Wait(2 * Fade)
            .Repeat();
    }

    public void Hide()
    {
        Stop();
        animSequences = Object.Host.Tweens.Number(GetEdgesAlpha(), 0, Fade, SetEdgesAlpha, Object).Eased(Ease.Linear).Then(() => Object.IsOn = false);
    }

    public void Stop() => animSequences?.Kill();

    protected override bool Test(Point point) => hintCells.Contains(point);

    void Glow(float alpha)
    {
        if (alpha is 0 or 1 || Object.Host.Clock.IsOnBeat) SetEdgesAlpha(alpha);
    }
}
