namespace Loc.View.Elements;

/// <summary>
/// How a piece answers the finger at once, before it is known what the touch will mean: it swells and follows, and swings back when it is
/// let go. Anything else that poses the piece meanwhile takes over.
/// </summary>
sealed class Grip(Element piece)
{
    const float FirstSwell = 1.02f, Swell = 1.1f, SwellTime = .08f, ReturnTime = .35f;

    /// <summary>A piece that can't go there gives way only so much.</summary>
    const float Resistance = .35f;

    Pose shown = Pose.None;
    Tween? tween;
    bool isHeld;

    public void Take()
    {
        isHeld = true;
        piece.Renderer.SortingOrder = SortingHelper.GetSortingOrder(piece.Point.Layer, 1);
        // What the piece does while nobody touches it stops at once.
        shown = piece.Object.Pose;
        Show(shown with { Scale = shown.Scale * FirstSwell });
        Lead(new(Vector2.Zero, new(Swell), 0), SwellTime, Ease.OutQuad);
    }

    /// <param name="way">How far the finger has gone, in board units.</param>
    public void Follow(Vector2 way, bool isFree)
    {
        if (!isHeld) Take();
        tween?.Kill();
        Show(new(isFree ? way : way * Resistance, Vector2.Lerp(shown.Scale, new(Swell), .5f), 0));
    }

    /// <summary>The piece is on its way to another cell. It goes on from where it is seen now, without the pause of a start.</summary>
    public void PassOn(float seconds)
    {
        if (!isHeld) return;
        isHeld = false;
        var (from, start) = (shown, piece.Object.Position);
        var way = piece.Point.ToVector() - start;
        Lead(seconds, Ease.OutQuad, share => new(
            Vector2.Lerp(from.Position, way, share) - (piece.Object.Position - start), Vector2.Lerp(from.Scale, Vector2.One, share), 0));
    }

    public void LetGo()
    {
        if (isHeld) Lead(Pose.None, ReturnTime, Ease.OutBack).Then(Settle);
        isHeld = false;
    }

    /// <summary>The piece leaves the board.</summary>
    public void Drop()
    {
        isHeld = false;
        tween?.Kill();
        if (piece.Object.Pose == shown) piece.Object.Pose = shown = Pose.None;
    }

    void Settle() => piece.Renderer.SortingOrder = SortingHelper.GetSortingOrder(piece.Point.Layer, 0);

    Tween Lead(Pose to, float seconds, Func<float, float> ease)
    {
        var from = shown;
        return Lead(seconds, ease, share => new(Vector2.Lerp(from.Position, to.Position, share), Vector2.Lerp(from.Scale, to.Scale, share), 0));
    }

    Tween Lead(float seconds, Func<float, float> ease, Func<float, Pose> path)
    {
        tween?.Kill();
        return tween = piece.Object.Host.Tweens.Number(0, 1, seconds, share => Show(path(share)), piece.Object).Eased(ease);
    }

    void Show(Pose pose)
    {
        if (piece.Object.Pose != shown) tween?.Kill();
        else piece.Object.Pose = shown = pose;
    }
}
