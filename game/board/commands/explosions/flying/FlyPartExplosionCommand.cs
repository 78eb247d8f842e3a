namespace Loc.Commands.Explosions;

/// <summary>One flying part: it takes off, chooses a target, flies there and hits it, or does there what it carries.</summary>
public sealed class FlyPartExplosionCommand : ExplosionCommand
{
    readonly Point startPoint;
    readonly int partColor;
    readonly Func<Point, IEnumerator<Wait>>? goalAction;
    readonly bool warmupNeeded;
    readonly ElementType type;
    readonly Vector2 delta;
    FlyBombMover flyBombMover = null!;
    bool flyMoveFinished;

    /// <param name="type">The flying picture.</param>
    /// <param name="delta">How far from the middle of its cell the part takes off.</param>
    public FlyPartExplosionCommand(Point startPoint, int color, Func<Point, IEnumerator<Wait>>? goalAction, bool warmupNeeded, ElementType type, Vector2 delta)
    {
        (this.startPoint, partColor, this.goalAction) = (startPoint, color, goalAction);
        (this.warmupNeeded, this.type, this.delta) = (warmupNeeded, type, delta);
        pauseOnFinish = false;
    }

    public bool IsWarmupFinished { get; private set; }

    protected override IEnumerator<Wait> Explode()
    {
        if (warmupNeeded) WarmUp();
        else OnWarmupFinished();
        while (!IsWarmupFinished) yield return Wait.EndOfStep;

        if (ChooseElement() is not { } targetPoint)
        {
            flyBombMover.Complete();
            yield break;
        }
        MoveToTarget(targetPoint);
        while (!flyMoveFinished) yield return Wait.EndOfStep;
        Loc.Model.ForbiddenPoints.Remove(targetPoint);
        yield return Wait.For(goalAction != null ? goalAction(targetPoint) : Hit(targetPoint));
    }

    void WarmUp()
    {
        DragonBonesAnimator.Instance.ShowFlightBombStartAnimation(startPoint, partColor, OnWarmupFinished).Object.Position -= delta;
        App.Media.PlayFlyBombActivation();
    }

    void OnWarmupFinished()
    {
        IsWarmupFinished = true;
        flyBombMover = (FlyBombMover)Loc.View.Effector.Primitive(type);
        (flyBombMover.Object.Position, flyBombMover.Object.Rotation) = (startPoint.ToVector() - delta, 0);
        flyBombMover.ClearTrails(SortingHelper.GetSortingOrder(startPoint.Layer + 1, 0));
        flyBombMover.SetColor(partColor);
    }

    Point? ChooseElement() =>
        FlyExplossionExtentions.FindFlyTarget(Loc.Grid, Loc.Model.Goals) ?? FlyExplossionExtentions.GetRandomCellTarget(Loc.Grid, startPoint);

    void MoveToTarget(Point targetPoint)
    {
        App.Media.PlayFlyBombFly();
        flyBombMover.MoveByCircle(flyBombMover.Object.Position, targetPoint.ToVector()).Then(() =>
        {
            flyMoveFinished = true;
            flyBombMover.Complete();
        });
    }

    IEnumerator<Wait> Hit(Point targetPoint)
    {
        Loc.Grid.Hit(targetPoint, ElementType.FlyBomb, HitType.Dirrect, startPoint, true);
        DragonBonesAnimator.Instance.ShowFlyBombHit(targetPoint);
        App.Media.PlayBombExplosion(BombExplosionSound.Fly);
        yield return Wait.Seconds(LocConfig.StepTime * .65f);
        GravityCommand.FillGaps();
    }
}
