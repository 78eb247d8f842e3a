using System.Numerics;

namespace Engine;

/// <summary>The movements of scene objects. Each starts by itself; put into a <see cref="Sequence"/> it waits for its turn there.</summary>
public static class Motion
{
    static readonly Func<Vector2, Vector2, float, Vector2> Between = static (a, b, t) => a + (b - a) * t;
    internal static readonly Func<float, float, float, float> Along = static (a, b, t) => a + (b - a) * t;

    public static Tween MoveTo(this SceneObject thing, Vector2 position, float seconds) =>
        Start(thing, seconds, static o => o.Position, static (o, v) => o.Position = v, position, Between);

    public static Tween MoveWorldTo(this SceneObject thing, Vector2 position, float seconds) =>
        Start(thing, seconds, static o => o.WorldPosition, static (o, v) => o.WorldPosition = v, position, Between);

    /// <summary>Moves an interface rectangle by its anchored position.</summary>
    public static Tween MoveAnchoredTo(this Area area, Vector2 position, float seconds) =>
        Start(area.Owner, seconds, static o => o.Area!.AnchoredPosition, static (o, v) => o.Area!.AnchoredPosition = v, position, Between);

    public static Tween ScaleTo(this SceneObject thing, Vector2 scale, float seconds) =>
        Start(thing, seconds, static o => o.Scale, static (o, v) => o.Scale = v, scale, Between);

    public static Tween ScaleTo(this SceneObject thing, float scale, float seconds) => thing.ScaleTo(new Vector2(scale), seconds);

    public static Tween TurnTo(this SceneObject thing, float degrees, float seconds) =>
        Start(thing, seconds, static o => o.Rotation, static (o, v) => o.Rotation = v, degrees, Along);

    /// <summary>Moves by a distance that adds to whatever else moves the object meanwhile.</summary>
    public static Tween MoveBy(this SceneObject thing, Vector2 distance, float seconds) =>
        ShiftPosition(thing, seconds, share => distance * share, Ease.OutQuad);

    /// <summary>Hops by a distance, in one arc of the given height.</summary>
    public static Tween JumpBy(this SceneObject thing, Vector2 distance, float height, float seconds) =>
        ShiftPosition(thing, seconds, share => distance * share + new Vector2(0, height * Ease.Arc(share)), Ease.Linear);

    public static Tween PunchPosition(this SceneObject thing, Vector2 by, float seconds, int swings = 10, float elasticity = 1) =>
        ShiftPosition(thing, seconds, Swing(by, swings, elasticity), Ease.Linear);

    public static Tween PunchRotation(this SceneObject thing, float degrees, float seconds, int swings = 10, float elasticity = 1) =>
        ShiftRotation(thing, seconds, Swing(new(degrees, 0), swings, elasticity), Ease.Linear);

    public static Tween PunchScale(this SceneObject thing, Vector2 by, float seconds, int swings = 10, float elasticity = 1) =>
        Shift(thing, seconds, static o => o.Scale, static (o, v) => o.Scale = v, Swing(by, swings, elasticity), Ease.Linear);

    /// <summary>Shakes in changing directions, weaker and weaker, and ends where it began.</summary>
    public static Tween ShakePosition(this SceneObject thing, float strength, float seconds, int shakes)
    {
        var random = thing.Host.Random;
        var angle = random.NextSingle() * MathF.Tau;
        var stops = new Vector2[shakes + 1];
        for (var i = 1; i < shakes; i++)
        {
            angle += MathF.PI + (random.NextSingle() - .5f) * MathF.PI / 2;
            var (sin, cos) = MathF.SinCos(angle);
            stops[i] = new Vector2(cos, sin) * strength * (1 - i / (float)shakes);
        }
        return ShiftPosition(thing, seconds, Through(stops), Ease.Linear);
    }

    /// <summary>Goes out to one side and back over the other, with less and less swing.</summary>
    static Func<float, Vector2> Swing(Vector2 by, int swings, float elasticity)
    {
        var stops = new Vector2[2 * Math.Max(1, swings) + 1];
        for (var i = 1; i < stops.Length - 1; i++)
        {
            var left = 1 - (i - 1) / (float)(stops.Length - 1);
            stops[i] = by * left * (i % 2 == 1 ? 1 : -elasticity);
        }
        return Through(stops);
    }

    static Func<float, Vector2> Through(Vector2[] stops) => share =>
    {
        var at = Math.Clamp(share, 0, 1) * (stops.Length - 1);
        var from = Math.Min((int)at, stops.Length - 2);
        return Vector2.Lerp(stops[from], stops[from + 1], Ease.InOutSine(at - from));
    };

    static Tween ShiftPosition(SceneObject thing, float seconds, Func<float, Vector2> path, Func<float, float> ease) =>
        Shift(thing, seconds, static o => o.Position, static (o, v) => o.Position = v, path, ease);

    static Tween ShiftRotation(SceneObject thing, float seconds, Func<float, Vector2> path, Func<float, float> ease) =>
        Shift(thing, seconds, static o => new(o.Rotation, 0), static (o, v) => o.Rotation = v.X, path, ease);

    static Tween Shift(
        SceneObject thing, float seconds, Func<SceneObject, Vector2> read, Action<SceneObject, Vector2> write,
        Func<float, Vector2> path, Func<float, float> ease) =>
        thing.Host.Tweens.Add(new ShiftTween(thing, seconds, read, write, path, ease));

    static Tween Start<T>(SceneObject thing, float seconds, Func<SceneObject, T> read, Action<SceneObject, T> write, T end,
        Func<T, T, float, T> mix) =>
        thing.Host.Tweens.Add(new ValueTween<SceneObject, T>(thing, seconds, read, write, end, mix));
}
