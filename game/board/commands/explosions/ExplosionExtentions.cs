namespace Loc.Commands.Explosions;

/// <summary>How blasts reach over the board: in squares that grow ring by ring, and in rays that run to its edge.</summary>
public static class ExplosionExtentions
{
    const float RestAfterBlast = LocConfig.StepTime * .1f;

    static readonly Point[] nearPoints = [new(-1, -1), new(0, -1), new(1, -1), new(-1, 0), new(1, 0), new(-1, 1), new(0, 1), new(1, 1)];

    /// <summary>Hits each piece within the radius once, the nearer ones first.</summary>
    public static IEnumerator<Wait> AreaExplosion(Location loc, Point point, int radius, int color)
    {
        loc.View.Effects.ShowAreaBombExplosion(point, color, radius);
        var hittedElements = new HashSet<Element>();
        for (var r = 0; r <= radius; r++)
        {
            var bullet = loc.SpawnAreaBullet(point);
            bullet.Initialize(ElementType.AreaBomb, point, hittedElements);
            bullet.Explode(point, r);
            if (loc.Grid.IsOnField(point)) AffectExplosionToNear(loc.Grid, point);
            yield return Wait.Seconds(ExplosionCommand.HitPause);
        }
        yield return Wait.Seconds(RestAfterBlast);
    }

    /// <summary>Two rays from a cell, along the direction and against it.</summary>
    /// <param name="hittedElements">Shared by all rays of one explosion, which hits each piece once.</param>
    public static IEnumerator<Wait> DirectedExplosion(Location loc, Point point, Point direction, ElementType originType,
        HashSet<Element> hittedElements) =>
        Together(loc,
        [
            OneDirectedExplosion(loc, point, direction, originType, hittedElements),
            OneDirectedExplosion(loc, point, -direction, originType, hittedElements),
        ]);

    /// <summary>A ray from a cell to the edge of the board, which nothing stops. By itself it hits a large piece in each of its cells.</summary>
    public static IEnumerator<Wait> OneDirectedExplosion(
        Location loc, Point point, Point direction, ElementType originType, HashSet<Element>? hittedElements = null)
    {
        var current = point;
        do
        {
            var bullet = loc.SpawnDirectionBullet(current);
            bullet.Initialize(originType, point, hittedElements ?? []);
            bullet.Explode(current);
            if (loc.Grid.IsOnField(current)) AffectExplosionToNear(loc.Grid, current);
            current += direction;
            yield return Wait.Seconds(ExplosionCommand.HitPause);
        }
        while (loc.Grid.Exist(current));
        yield return Wait.Seconds(RestAfterBlast);
    }

    /// <summary>Starts several blasts at once, and ends with the last of them.</summary>
    public static IEnumerator<Wait> Together(Location loc, IEnumerable<IEnumerator<Wait>> blasts)
    {
        foreach (var blast in blasts.Select(loc.View.Animator.Run).ToArray()) yield return Wait.For(blast);
    }

    /// <summary>Pushes the pieces around a cell away from it.</summary>
    public static void AffectExplosionToNear(LocationGrid grid, Point point)
    {
        foreach (var offset in nearPoints) AffectExplosionToPoint(grid, point + offset, offset.ToVector());
    }

    public static void AffectExplosionToPoint(LocationGrid grid, Point p, Vector2 direction)
    {
        if (grid.IsOnField(p)) grid[p]?.Tweener.JumpInDirection(Vector2.Normalize(direction) * .75f, 2);
    }
}
