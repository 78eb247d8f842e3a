namespace Loc.View.Elements;

/// <summary>
/// The landing of a piece, in beats: one beat on past its cell and one back, then one and a half of a smaller dip and as many back.
/// The piece flattens as it lands, along its way.
/// </summary>
sealed class BounceTween(SceneObject thing, Vector2 cell, Vector2 depth, float beat, float squash) : Tween(thing, 5 * beat, Ease.Linear)
{
    const float Dip = .3f;
    const float Squash = .02f;

    readonly Vector2 flat = depth.X == 0 ? new(squash, -squash) : new(-squash, squash);
    Vector2 fromScale;

    protected override void Begin() => fromScale = thing.Scale;

    protected override void Apply(float share)
    {
        var at = share * 5;
        var small = at < 3.5f ? (at - 2) / 1.5f : 1 - Ease.OutQuad((at - 3.5f) / 1.5f);
        var way = at < 1 ? at : at < 2 ? 2 - at : small * Dip;
        thing.Position = cell + depth * way;
        thing.Scale = at < 2 ? Vector2.Lerp(fromScale, Vector2.One, at / 2) + flat * way : new(1, 1 - Squash * small);
    }
}
