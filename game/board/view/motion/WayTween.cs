namespace Loc.View.Elements;

/// <summary>
/// Leads a piece along its way, after a wait. The time of the whole, the wait included, starts slowly, as falling does.
/// A piece that goes sideways leans, until it goes straight on or arrives.
/// </summary>
sealed class WayTween(Location loc, ETweener tweener, MoveWay way, float wait)
    : Tween(tweener.Object, wait + (way[^1].Tick - way[0].Tick) * GridTimeTable.TickSeconds, Ease.InSine)
{
    static readonly Vector2 Lean = new(-25, 15);

    /// <summary>The tubes under the board are narrower than its cells.</summary>
    static readonly Vector2 SizeInTube = new(.46f, .56f);

    readonly SceneObject thing = tweener.Object;

    /// <summary>The piece comes into view as it enters the board.</summary>
    readonly bool comesFromOutside = tweener.WasSpawned;

    /// <summary>The point of the way that the piece heads for; before 0 it has not begun.</summary>
    int next;
    Vector2 fromScale;
    Vector2 fromTilt;

    protected override void Begin()
    {
        (fromScale, fromTilt) = (thing.Scale, thing.Tilt);
        if (comesFromOutside && way.Count > 1)
            tweener.Element.Renderer.Mask = loc.View.Entrances.Into(way[1].Position, way[1].Position - way[0].Position);
    }

    protected override void Apply(float share)
    {
        var time = share * Duration;
        while (!IsOver && next < way.Count && (time >= TimeOf(next) || share >= 1)) Arrive();
        if (IsOver || next == 0 || next == way.Count) return;
        var start = TimeOf(next - 1);
        Show((time - start) / (TimeOf(next) - start));
    }

    float TimeOf(int index) => wait + (way[index].Tick - way[0].Tick) * GridTimeTable.TickSeconds;

    void Arrive()
    {
        if (next == 0) tweener.SetOff();
        else
        {
            Show(1);
            (fromScale, fromTilt) = (thing.Scale, thing.Tilt);
            tweener.Element.Renderer.Mask = null;
        }
        tweener.Reach(way[next++].Position);
    }

    void Show(float share)
    {
        var (from, to) = (way[next - 1], way[next]);
        thing.Position = Vector2.Lerp(from.Position.ToVector(), to.Position.ToVector(), share);
        thing.Scale = Vector2.Lerp(fromScale, loc.Grid.IsEmpty(to.Position) ? SizeInTube : to.ScaleMult, share);
        thing.Tilt = TiltAt(share, to.Position.X - from.Position.X);
    }

    /// <summary>Leans in the first half of a sideways step, and comes upright in the second half of a straight or the last one.</summary>
    Vector2 TiltAt(float share, int sideways)
    {
        var leaning = sideways == 0 ? fromTilt : Lean with { Y = Math.Sign(sideways) * Lean.Y };
        if (share < .5f) return Vector2.Lerp(fromTilt, leaning, 2 * share);
        return sideways == 0 || next == way.Count - 1 ? Vector2.Lerp(leaning, Vector2.Zero, 2 * share - 1) : leaning;
    }
}
