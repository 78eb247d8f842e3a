namespace Loc.Commands.Explosions;

/// <summary>How blasts reach over the board: in squares that grow ring by ring, and in rays that run to its edge.</summary>
public static class ExplosionExtentions
{
    const float RestAfterBlast = LocConfig.StepTime * .1f;

    static readonly Point[] nearPoints = [new(-1, -1), new(0, -1), new(1, -1), new(-1, 0), new(1, 0), new(-1, 1), new(0, 1), new(1, 1)];

    /// <summary>Hits each piece within the radius once, the nearer ones first.</summary>
    public static IEnumerator<Wait> AreaExplosion(Location loc, Point point, int radius, int color, Action? onComplete = null)
    {
        DragonBonesAnimator.Instance.ShowAreaBombExplosion(point, color, radius);
        var id = NewId();
        for (var r = 0; r <= radius; r++)
        {
            var bullet = loc.SpawnAreaBullet(point);
            bullet.Initialize(ElementType.AreaBomb, point, id);
            bullet.Explode(point, r);
            if (loc.Grid.IsOnField(point)) AffectExplosionToNear(loc.Grid, point);
            yield return Wait.Seconds(ExplosionCommand.HitPause);
        }
        yield return Wait.Seconds(RestAfterBlast);
        onComplete?.Invoke();
    }

    /// <summary>Two rays from a cell, along the direction and against it.</summary>
    public static IEnumerator<Wait> DirectedExplosion(
        Location loc, Point point, Point direction, ElementType originType, string uniqueId, Action? onComplete = null)
    {
        var completed = 0;
        yield return Wait.For(StaticAnimator.PlaySimultaniously(
            [
                OneDirectedExplosion(loc, point, direction, originType, () => completed++, uniqueId),
                OneDirectedExplosion(loc, point, new(-direction.X, -direction.Y), originType, () => completed++, uniqueId),
            ], 0));
        while (completed < 2) yield return Wait.EndOfStep;
        onComplete?.Invoke();
    }

    /// <summary>A ray from a cell to the edge of the board, which nothing stops. Without an id it hits a large piece in each of its cells.</summary>
    public static IEnumerator<Wait> OneDirectedExplosion(
        Location loc, Point point, Point direction, ElementType originType, Action? onComplete = null, string? uniqueId = null)
    {
        var current = point;
        do
        {
            var bullet = loc.SpawnDirectionBullet(current);
            bullet.Initialize(originType, point, uniqueId);
            bullet.Explode(current);
            if (loc.Grid.IsOnField(current)) AffectExplosionToNear(loc.Grid, current);
            current += direction;
            yield return Wait.Seconds(ExplosionCommand.HitPause);
        }
        while (loc.Grid.Exist(current));
        yield return Wait.Seconds(RestAfterBlast);
        onComplete?.Invoke();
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

    /// <summary>The name of one explosion, by which its waves know whom they have hit already.</summary>
    public static string NewId() => Guid.NewGuid().ToString();
}
