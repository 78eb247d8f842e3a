namespace Loc.View.Animations;

/// <summary>A move that is left: it leaves its counter as a spark and dives into a piece.</summary>
public sealed class MoveSpark : LocContextBehaviour
{
    const float Seconds = .32f, Size = 84, Sway = 260, Turn = 300;

    Emitter dust = null!;
    Sprite star = null!;

    /// <param name="from">Where the counter is, in the world.</param>
    public Tween Fly(Vector2 from, Point to)
    {
        var target = Object.Parent!.ToWorld(to.ToVector());
        // Each takes a way of its own.
        var side = Vector2.Normalize(new(target.Y - from.Y, from.X - target.X)) * RandomUtil.RandomFloat(-Sway, Sway);
        star.Order = (Loc.LocScreen?.SortingOrder ?? 0) + 5;
        dust.Order = star.Order - 1;
        dust.Play();
        return Object.Host.Tweens.Number(0, 1, Seconds, share =>
        {
            Object.WorldPosition = Vector2.Lerp(from, target, share) + side * Ease.Arc(share);
            Object.Rotation = Turn * share;
        }, Object).Eased(Ease.InQuad).Then(() => Object.IsOn = false);
    }

    protected override void OnCreated()
    {
        star = Object.Add(new Sprite { Name = "interface/star-earned", Size = new(Size) });
        dust = Object.Add(StarDust.Make());
        dust.Rate = 90;
    }
}
