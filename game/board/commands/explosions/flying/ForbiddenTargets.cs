namespace Loc.Commands.Explosions;

/// <summary>The cells that flying parts are on their way to, so that each finds one of its own. A cell may be listed twice. Ends with the level.</summary>
public sealed class ForbiddenTargets
{
    readonly List<Point> points = [];

    public static ForbiddenTargets Current => Host.One<ForbiddenTargets>();

    public bool Contains(Point point) => points.Contains(point);

    public void Add(Point point) => points.Add(point);

    public void Remove(Point point) => points.Remove(point);

    public void Clear() => points.Clear();
}
