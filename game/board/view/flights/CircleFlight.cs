namespace Loc.View.Animations;

/// <summary>A flight along a part of a circle and then straight on, slowing down in its last half. The picture turns into the way.</summary>
sealed class CircleFlight : Tween
{
    const float LastHalfTime = 1.35f;

    readonly SceneObject thing;
    readonly bool isLocal;
    readonly Vector2 center, arm, leave, end;
    readonly float sweep, arcTime, halfTime;

    /// <param name="sweep">Radians to turn around the centre.</param>
    /// <param name="nose">How far before the target the flight ends.</param>
    public CircleFlight(SceneObject thing, bool isLocal, Vector2 from, Vector2 center, float sweep, Vector2 target, float nose, float speed)
        : base(thing, 0, Ease.Linear)
    {
        this.thing = thing;
        this.isLocal = isLocal;
        this.center = center;
        this.sweep = sweep;
        arm = from - center;
        leave = center + Turn(arm, sweep);
        var way = target - leave;
        end = way.Length() > nose ? target - Vector2.Normalize(way) * nose : leave;
        arcTime = Math.Abs(sweep) * arm.Length() / speed;
        halfTime = Vector2.Distance(leave, end) / 2 / speed;
        Duration = arcTime + halfTime * (1 + LastHalfTime);
    }

    protected override void Begin() { }

    protected override void Apply(float share)
    {
        var time = share * Duration;
        var before = isLocal ? thing.Position : thing.WorldPosition;
        var at = time < arcTime ? center + Turn(arm, sweep * time / arcTime) : Vector2.Lerp(leave, end, ShareOfLine(time - arcTime));
        if (isLocal) thing.Position = at;
        else thing.WorldPosition = at;
        Face(at - before);
    }

    float ShareOfLine(float time)
    {
        if (halfTime <= 0) return 1;
        return time < halfTime ? time / halfTime / 2 : .5f + Ease.OutSine((time - halfTime) / (halfTime * LastHalfTime)) / 2;
    }

    /// <summary>Goes half of the rest of the turn in each step. The picture looks up when it is not turned.</summary>
    void Face(Vector2 way)
    {
        if (way.Length() < .01f) return;
        var heading = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
        thing.Rotation += MathF.IEEERemainder(heading - thing.Rotation, 360) / 2;
    }

    static Vector2 Turn(Vector2 arm, float radians)
    {
        var (sin, cos) = MathF.SinCos(radians);
        return new(arm.X * cos - arm.Y * sin, arm.X * sin + arm.Y * cos);
    }
}
