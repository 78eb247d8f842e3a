namespace Loc.View.Animations;

/// <summary>Turns on a circle from where it heads, and flies straight on to its target as soon as that lies ahead.</summary>
public class FlyBombMover : BaseAnimationMover
{
    const float StartMoveScale = .85f;

    /// <summary>The way from the middle to the nose, which is what hits the target.</summary>
    const float DistFromCenterToNose = StartMoveScale * 87;

    /// <summary>The picture looks up.</summary>
    const float DeltaAngle = 90;

    /// <summary>How high over its cell the bomb has jumped when its flight begins.</summary>
    static readonly Vector2 TakeOff = new(0, 44);

    Trail trail = null!;

    protected virtual bool UsesLocalPosition => true;

    /// <summary>How far before its target the flight ends.</summary>
    protected virtual float Nose => DistFromCenterToNose;

    /// <summary>Forgets the trail of the last flight, and draws the next one in this order.</summary>
    public void ClearTrails(int sortingOrder)
    {
        trail.Clear();
        trail.Order = sortingOrder;
    }

    /// <summary>The flight, to which the caller adds what comes after.</summary>
    public virtual Tween MoveByCircle(Vector2 from, Vector2 target)
    {
        Sprite.Object.Position = TakeOff;
        Sprite.Object.MoveTo(Vector2.Zero, LocConfig.StepTime);
        var (right, left) = Centers(from, LocConfig.CellSize);
        var clockwise = Vector2.Distance(right, target) > Vector2.Distance(left, target);
        return Fly(from, clockwise ? right : left, LocConfig.CellSize, clockwise, target, 3 * LocConfig.CellSize / LocConfig.StepTime);
    }

    protected static (Vector2 Right, Vector2 Left) Centers(Vector2 from, float radius)
    {
        var aside = GetDirectionByAngle(DeltaAngle - 90) * radius;
        return (from + aside, from - aside);
    }

    protected Tween Fly(Vector2 from, Vector2 center, float radius, bool clockwise, Vector2 target, float speed)
    {
        Object.ScaleTo(StartMoveScale, LocConfig.StepTime);
        return Object.Host.Tweens.Add(new CircleFlight(
            Object, UsesLocalPosition, from, center, Sweep(from, center, radius, clockwise, target), target, Nose, speed));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        trail = Object.Add<Trail>();
        (trail.Colour, trail.Width, trail.Seconds) = (StarDust.Honey.WithAlpha(190), 70, .28f);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SortingOrder = SortingHelper.GetSortingOrder(Layer.Blocker, 1);
    }

    /// <summary>How far to turn on the circle until the target lies ahead; not at all when it lies within the circle.</summary>
    static float Sweep(Vector2 from, Vector2 center, float radius, bool clockwise, Vector2 target)
    {
        if (Vector2.Distance(center, target) <= radius + 1) return 0;
        var leave = MathHelper.GetTangentStraightPoint(target, center, radius, !clockwise);
        var sweep = MathHelper.GetAngle(center, leave) - MathHelper.GetAngle(center, from);
        if (clockwise && sweep > 0) return sweep - MathF.Tau;
        return !clockwise && sweep < 0 ? sweep + MathF.Tau : sweep;
    }

    static Vector2 GetDirectionByAngle(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(cos, sin);
    }
}
