namespace Loc.Commands.Explosions;

/// <summary>One flying part: it takes off, chooses a target, flies there and hits it, or does there what it carries.</summary>
public sealed class FlyPartExplosionCommand : ExplosionCommand
{
    readonly Point startPoint;
    readonly int partColor;
    FlyBombMover flyBombMover = null!;
    bool hasTakenOff;

    public FlyPartExplosionCommand(Point startPoint, int color)
    {
        (this.startPoint, partColor) = (startPoint, color);
        pauseOnFinish = false;
    }

    /// <summary>What the flying picture shows.</summary>
    public ElementType Type { get; init; } = ElementType.FlyBomb;

    /// <summary>The part is seen getting ready for its flight.</summary>
    public bool WarmupNeeded { get; init; }

    /// <summary>How far from the middle of its cell the part takes off.</summary>
    public Vector2 Delta { get; init; }

    /// <summary>What the part does on arrival in place of a plain hit.</summary>
    public Func<Point, IEnumerator<Wait>>? GoalAction { get; init; }

    /// <summary>The part is on its way, or will never be.</summary>
    public bool IsWarmupFinished => hasTakenOff || IsOver;

    protected override IEnumerator<Wait> Explode()
    {
        if (WarmupNeeded) yield return WarmUp().Ended;
        TakeOff();
        var target = FlyExplossionExtentions.FindFlyTarget(Loc.Grid, Loc.Model.Goals)
            ?? FlyExplossionExtentions.GetRandomCellTarget(Loc.Grid, startPoint);
        if (target is not { } targetPoint)
        {
            flyBombMover.Complete();
            yield break;
        }
        Media.PlayFlyBombFly(Loc.Grid.PanOf(startPoint));
        var flight = flyBombMover.MoveByCircle(flyBombMover.Object.Position, targetPoint.ToVector());
        while (!flight.IsOver) yield return Wait.EndOfStep;
        flyBombMover.Complete();
        Loc.Model.ForbiddenPoints.Remove(targetPoint);
        yield return Wait.For(GoalAction != null ? GoalAction(targetPoint) : Hit(targetPoint));
    }

    DragonBonesAnimation WarmUp()
    {
        var start = Effects.ShowFlightBombStartAnimation(startPoint, partColor);
        if (Delta != Vector2.Zero) start.Object.MoveTo(start.Object.Position - Delta, LocConfig.StepTime * .5f);
        Media.PlayFlyBombActivation(Loc.Grid.PanOf(startPoint));
        return start;
    }

    void TakeOff()
    {
        hasTakenOff = true;
        flyBombMover = (FlyBombMover)Loc.View.Effector.Primitive(Type);
        (flyBombMover.Object.Position, flyBombMover.Object.Rotation) = (startPoint.ToVector() - Delta, 0);
        flyBombMover.ClearTrails(SortingHelper.GetSortingOrder(startPoint.Layer + 1, 0));
        flyBombMover.SetColor(partColor);
    }

    IEnumerator<Wait> Hit(Point targetPoint)
    {
        Loc.Grid.Hit(targetPoint, ElementType.FlyBomb, HitType.Dirrect, startPoint, true);
        Effects.ShowFlyBombHit(targetPoint);
        Media.PlayBombExplosion(BombExplosionSound.Fly, Loc.Grid.PanOf(targetPoint));
        yield return Wait.Seconds(LocConfig.StepTime * .65f);
        Loc.FillGaps();
    }
}
