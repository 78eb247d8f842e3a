namespace Loc.View.Animations;

/// <summary>An animal that flies off in a wide circle, each its own way: to its goal, or out of sight.</summary>
public sealed class WakeUpBlockerMover : FlyBombMover
{
    /// <summary>Half of the animal, and a little air.</summary>
    const float Margin = 70;

    static readonly Point[] Outside = [new(-3, -3), new(-3, 10), new(11, 10), new(11, -3)];

    protected override bool UsesLocalPosition => false;
    protected override float Nose => 0;

    public override Tween MoveByCircle(Vector2 from, Vector2 target)
    {
        var radius = RandomUtil.RandomFloat(1f, 2f) * LocConfig.CellSize;
        var speed = RandomUtil.RandomFloat(400f, 700f);
        var clockwise = RandomUtil.RandomBool();
        // Near the edge of the view it circles towards the middle, or it would be out of sight for a while.
        var edge = Object.Host.Screen.Size.X / 2 - Margin;
        if ((clockwise ? from.X : -from.X) + 2 * radius > edge)
            (clockwise, radius) = (from.X < 0, Math.Min(radius, (edge + Math.Abs(from.X)) / 2));
        var (right, left) = Centers(from, radius);
        return Fly(from, clockwise ? right : left, radius, clockwise, target, speed);
    }

    public override void MoveOutSide(Point startPoint) =>
        Leave(Object.Parent!.ToWorld(Outside[RandomUtil.RandomInt(0, Outside.Length - 1)].ToVector()));

    public override void MoveToGoal(int num, bool moveToCenter, Point centerPosition)
    {
        RiseOverScreen();
        Leave(FindGoal(num));
    }

    void Leave(Vector2 target)
    {
        ClearTrails(SortingOrder - 1);
        MakeSoundAndParticles();
        MoveByCircle(Object.WorldPosition, target).Then(Complete);
    }
}
