namespace Loc.View.Animations;

/// <summary>Light that bursts out of a cell.</summary>
public sealed class PointExplossion : LocContextBehaviour
{
    Emitter sparks = null!;

    public void Tween(Point point, float duration, int radius)
    {
        (Object.Position, Object.Scale) = (point.ToVector(), new(radius));
        sparks.Play();
        Run(Glow(duration));
    }

    protected override void OnCreated()
    {
        sparks = Object.Add<Emitter>();
        (sparks.Colours, sparks.IsAdditive, sparks.Order) = ([StarDust.Honey, StarDust.Cream], true, SortingHelper.GetSortingOrder(Layer.Blocker, 1));
        (sparks.Burst, sparks.Duration, sparks.Life) = (24, 0, (.2f, .45f));
        (sparks.Size, sparks.Speed, sparks.Drag) = ((20, 60), (200, 700), 2);
    }

    IEnumerator<Wait> Glow(float duration)
    {
        yield return Wait.Seconds(duration);
        Object.IsOn = false;
    }
}
