namespace Loc.View.Animations;

/// <summary>A sphere of light over a cell.</summary>
public sealed class PointExplossion : LocContextBehaviour
{
    public void Tween(Point point, float duration, int radius)
    {
        (Object.Position, Object.Scale) = (point.ToVector(), new(radius));
        Run(Glow(duration));
    }

    IEnumerator<Wait> Glow(float duration)
    {
        yield return Wait.Seconds(duration);
        Object.IsOn = false;
    }
}
