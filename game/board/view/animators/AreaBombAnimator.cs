using SkiaSharp;

namespace Loc.View.Elements;

/// <summary>An area bomb that will go off once more simmers until then, and lights the ground that its blast will reach.</summary>
public sealed class AreaBombAnimator : ElementContextBehaviour
{
    const float Faint = .35f, BeatSeconds = .45f, Round = 26, Gap = 10;

    static readonly SKColor Glow = new(0xF0, 0x9C, 0xFF, 150);

    readonly List<(Point Offset, Box Light)> reach = [];
    Emitter? steam;
    Tween? beat;

    /// <summary>The bomb has gone off and waits for its next blast.</summary>
    public bool IsActivated { get; private set; }

    /// <param name="radius">How many cells the next blast goes to each side.</param>
    public void ShowActiveAnimation(int radius)
    {
        if (IsActivated) return;
        IsActivated = true;
        Media.Simmer(true);
        steam ??= MakeSteam();
        steam.Order = SortingHelper.GetSortingOrder(Element.Point.Layer, 1);
        steam.Play();
        ShowReach(radius);
    }

    protected override void OnDisabled()
    {
        if (!IsActivated) return;
        IsActivated = false;
        Media.Simmer(false);
        steam!.Stop();
        beat?.Kill();
        foreach (var (_, light) in reach) light.Alpha = 0;
    }

    void ShowReach(int radius)
    {
        foreach (var (_, light) in reach) light.Object.Destroy();
        reach.Clear();
        for (var x = -radius; x <= radius; x++)
            for (var y = -radius; y <= radius; y++) reach.Add((new(x, y), MakeLight()));
        var tweens = Object.Host.Tweens;
        beat = new Sequence(Object)
            .Append(tweens.Number(1, Faint, BeatSeconds, Shine, Object))
            .Append(tweens.Number(Faint, 1, BeatSeconds, Shine, Object))
            .Repeat();
    }

    /// <summary>
    /// The bomb may fall on meanwhile, and squash where it lands: the light keeps to the cells. Beyond the board there is nothing to light.
    /// </summary>
    void Shine(float alpha)
    {
        foreach (var (offset, light) in reach)
        {
            var cell = Element.Point + offset;
            light.Object.Position = cell.ToVector();
            light.Alpha = Loc.Grid.IsOnField(cell) && !Loc.Grid.IsEmpty(cell) ? alpha : 0;
        }
    }

    Box MakeLight()
    {
        var light = new SceneObject("Light", Loc.View.ElementsPool.Container).Add<Box>();
        (light.Colour, light.Round, light.Order, light.Alpha) = (Glow, Round, SortingHelper.GetSortingOrder(Layer.Match, -1), 0);
        light.Object.Lay().Size = new(LocConfig.CellSize - Gap);
        return light;
    }

    Emitter MakeSteam()
    {
        var made = Object.Add(StarDust.Make());
        made.Loops = true;
        made.Rate = 60;
        made.Radius = 60;
        made.Gravity = new(0, 260);
        return made;
    }
}
