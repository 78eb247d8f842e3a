namespace Loc.View.Animations;

/// <summary>A beam that shoots from one cell to another and fades. Both its calls are made while the level lasts.</summary>
public sealed class Flash : LocContextBehaviour
{
    public const float Duration = LocConfig.StepTime * 1.5f;

    const float Width = 26;

    Box beam = null!;

    public void Tween(Point from, Point to, Action? onTargetAchieved, Action? onEffectHit)
    {
        var way = to.ToVector() - from.ToVector();
        Object.Position = from.ToVector();
        Object.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        beam.Object.Area!.SizeDelta = new(way.Length(), Width);
        (beam.Object.Scale, beam.Alpha) = (new(0, 1), 1);
        beam.Object.ScaleTo(Vector2.One, .3f * Duration);
        Run(Shine(onTargetAchieved, onEffectHit));
    }

    protected override void OnCreated()
    {
        beam = new SceneObject("Beam", Object).Add<Box>();
        beam.Object.Lay().Pivot = new(0, .5f);
        (beam.Colour, beam.Round, beam.Order) = (StarDust.Cream, Width / 2, SortingHelper.GetSortingOrder(Layer.Blocker, 1));
    }

    IEnumerator<Wait> Shine(Action? onTargetAchieved, Action? onEffectHit)
    {
        yield return Wait.Seconds(.3f * Duration);
        onTargetAchieved.SafeInvoke();
        beam.FadeTo(0, .5f * Duration);
        beam.Object.ScaleTo(new Vector2(1, .2f), .5f * Duration);
        yield return Wait.Seconds(.2f * Duration);
        onEffectHit.SafeInvoke();
        yield return Wait.Seconds(.5f * Duration);
        Object.IsOn = false;
    }
}
