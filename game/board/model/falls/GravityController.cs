namespace Loc.Core.GridWorks;

/// <summary>Which way things fall in each cell of the board now. The fall paths keep the directions that the level began with.</summary>
public sealed class GravityController(LocationGrid grid, GravityDirection defaultGravity)
{
    static readonly Point[] GravityDirectionMap =
        [new(0, -1, Layer.Match), new(0, 1, Layer.Match), new(-1, 0, Layer.Match), new(1, 0, Layer.Match)];

    [Spare] public Point Default => GetGravity(defaultGravity);

    /// <summary>The step by which a piece in this cell falls.</summary>
    public Point this[Point point] => GetGravity(GetGravityDirection(point));

    public GravityDirection GetGravityDirection(Point point) =>
        grid[point.X, point.Y, Layer.Gravity]?.Forcer?.Direction ?? defaultGravity;

    public static Point GetGravity(GravityDirection direction) => GravityDirectionMap[(int)direction];
}
