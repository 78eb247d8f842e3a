namespace Loc.View.Animations;

/// <summary>A beam from one cell to another. Both its calls are made while the level lasts.</summary>
public sealed class Flash : LocContextBehaviour
{
    public const float Duration = LocConfig.StepTime * 1.5f;

    public void Tween(Point from, Point to, Action? onTargetAchieved, Action? onEffectHit)
    {
        var way = to.ToVector() - from.ToVector();
        Object.Position = from.ToVector();
        Object.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        Run(Shine(onTargetAchieved, onEffectHit));
    }

    IEnumerator<Wait> Shine(Action? onTargetAchieved, Action? onEffectHit)
    {
        yield return Wait.Seconds(.3f * Duration);
        onTargetAchieved.SafeInvoke();
        yield return Wait.Seconds(.2f * Duration);
        onEffectHit.SafeInvoke();
        yield return Wait.Seconds(.5f * Duration);
        Object.IsOn = false;
    }
}
