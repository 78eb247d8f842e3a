namespace Loc.View.Animations;

/// <summary>
/// A spark of the colour booster: it drifts away from where it starts, swayed by the wind, is drawn to its cell and strikes there.
/// It moves in fixed steps. One that misses its cell for too long strikes it all the same, since the booster waits for every spark.
/// </summary>
public sealed class ColorBoosterParticleMover : BaseAnimationMover
{
    const float S = LocConfig.StepTime;
    const float TimeScale = .4f, Pull = 2.4f, Friction = .88f, WindAngle = 10, WindFriction = .95f, WindTime = 2 * S, StartScale = .1f;
    const float ReachOfTarget = 20, ShortestFlight = 1, LongestFlight = 5;

    /// <summary>Degrees for each unit of speed to the side.</summary>
    const float Lean = .8f;

    static readonly Vector2 FirstSpeed = new(-60, 45);

    Point targetPoint;
    Vector2 speed;
    float wind, windStrength;
    double startTime, lastWindChange;

    /// <summary>Raised once after the spark has struck, or has been taken away before.</summary>
    public event Action<ColorBoosterParticleMover>? OnComplete;

    /// <summary>Flies from a place in the world to a cell.</summary>
    public void MoveToPoint(Vector2 fromVector, Point goalPoint)
    {
        (targetPoint, speed, windStrength) = (goalPoint, FirstSpeed, 1);
        (startTime, lastWindChange) = (Object.Host.Clock.Time, double.MinValue);
        Object.WorldPosition = fromVector;
        Object.Scale = new(StartScale);
        Object.ScaleTo(1, 2 * S);
        Sparkle();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Sprite.Size = new(LocConfig.CellSize * .7f);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SortingOrder = SortingHelper.GetSortingOrder(Layer.Blocker, 1);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        var listeners = OnComplete;
        OnComplete = null;
        listeners.SafeInvoke(this);
    }

    protected override void OnFixedStep()
    {
        var now = Object.Host.Clock.Time;
        if (now - lastWindChange > WindTime) (wind, lastWindChange) = (RandomUtil.RandomSign() * WindAngle, now);
        var (from, target) = (Object.Position, targetPoint.ToVector());
        Object.Position += speed / S * TimeScale;
        Object.Rotation = -speed.X * Lean;
        var age = now - startTime;
        if (age > LongestFlight || age > ShortestFlight && DistanceToWay(target, from, Object.Position) < ReachOfTarget) Strike();
        else Steer(target - Object.Position);
    }

    void Steer(Vector2 way)
    {
        if (way == Vector2.Zero) return;
        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(wind * windStrength));
        speed = (speed + Vector2.Transform(Vector2.Normalize(way), turn) * Pull) * Friction;
        windStrength *= WindFriction;
    }

    void Strike()
    {
        Loc.Grid.AreaHit(targetPoint, ElementType.FlyBomb, targetPoint, true);
        Effects.ShowColorBoosterHit(targetPoint, color);
        Complete();
    }

    static float DistanceToWay(Vector2 point, Vector2 from, Vector2 to)
    {
        var way = to - from;
        var share = way == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + way * share);
    }
}
