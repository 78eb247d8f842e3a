namespace Loc.View.Elements;

/// <summary>A short jump aside and back, a little squashed. It adds to whatever else moves the piece.</summary>
sealed class JumpTween(SceneObject thing, Vector2 direction, float time) : Tween(thing, (Away + Back) * time, Ease.Linear)
{
    const float Away = .7f;
    const float Back = .8f;
    const float Smallest = .95f;
    const float Distance = .1f * Smallest * LocConfig.CellSize;

    Vector2 added;

    protected override void Begin() { }

    protected override void Apply(float share)
    {
        var at = share * (Away + Back);
        var way = at < Away ? Ease.OutQuad(at / Away) : 1 - Ease.OutQuad((at - Away) / Back);
        var offset = direction * (Distance * way);
        thing.Position += offset - added;
        added = offset;
        thing.Scale = new(1 - (1 - Smallest) * way);
    }
}
