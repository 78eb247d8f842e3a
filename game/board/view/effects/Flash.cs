using SkiaSharp;

namespace Loc.View.Animations;

/// <summary>A beam of honey light that shoots from one cell to another and thins away. Both its calls are made while the level lasts.</summary>
public sealed class Flash : LocContextBehaviour
{
    public const float Duration = LocConfig.StepTime * 1.5f;

    const float ScaleTime = .3f * Duration, TimeUntilHit = .2f * Duration, AnotherTime = .5f * Duration;

    /// <summary>From its edge to its heart; together they pass for a glow.</summary>
    static readonly (float Width, SKColor Colour)[] Layers =
        [(46, new(0xFF, 0x7F, 0x50, 90)), (34, new(0xFF, 0xA8, 0x3A, 170)), (22, new(0xFF, 0xE5, 0x96)), (10, SKColors.White)];

    readonly List<Box> beam = [];
    SceneObject light = null!;

    public void Tween(Point from, Point to, Action? onTargetAchieved, Action? onEffectHit)
    {
        var way = to.ToVector() - from.ToVector();
        Object.Position = from.ToVector();
        Object.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        foreach (var layer in beam) layer.Object.Area!.SizeDelta = new(way.Length(), layer.Object.Area.SizeDelta.Y);
        light.Scale = new(0, .5f);
        light.ScaleTo(Vector2.One, ScaleTime);
        Run(Shine(onTargetAchieved, onEffectHit));
    }

    protected override void OnCreated()
    {
        light = new("Light", Object);
        foreach (var (width, colour) in Layers)
        {
            var layer = new SceneObject("Layer", light).Add<Box>();
            (layer.Colour, layer.Round, layer.Order) = (colour, width / 2, SortingHelper.GetSortingOrder(Layer.Blocker, 1));
            (layer.Object.Lay().Pivot, layer.Object.Area!.SizeDelta) = (new(0, .5f), new(0, width));
            beam.Add(layer);
        }
    }

    IEnumerator<Wait> Shine(Action? onTargetAchieved, Action? onEffectHit)
    {
        yield return Wait.Seconds(ScaleTime);
        onTargetAchieved.SafeInvoke();
        light.ScaleTo(new Vector2(1, 0), AnotherTime).Eased(Ease.InQuad);
        yield return Wait.Seconds(TimeUntilHit);
        onEffectHit.SafeInvoke();
        yield return Wait.Seconds(AnotherTime);
        Object.IsOn = false;
    }
}
