namespace Loc.View.Animations;

/// <summary>An animal that flies off in a wide circle, each its own way: to its goal, or out of sight.</summary>
public sealed class WakeUpBlockerMover : FlyBombMover
{
    static readonly Point[] Outside = [new(-3, -3), new(-3, 10), new(11, 10), new(11, -3)];

    protected override bool UsesLocalPosition => false;
    protected override float Nose => 0;

    public override Tween MoveByCircle(Vector2 from, Vector2 target)
    {
        var radius = RandomUtil.RandomFloat(1f, 2f) * LocConfig.CellSize;
        var speed = RandomUtil.RandomFloat(400f, 700f);
        var (right, left) = Centers(from, radius);
        var clockwise = RandomUtil.RandomBool();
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
