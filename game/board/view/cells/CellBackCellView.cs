namespace Loc.View;

/// <summary>The ground under one cell of the board, with its part of the line around the board.</summary>
public sealed class CellBackCellView : LocContextBehaviour
{
    readonly List<Sprite> edges = [];
    float edgesAlpha = 1;

    public Point Point { get; private set; }

    /// <summary>How much is seen of the line.</summary>
    public float GetEdgesAlpha() => edgesAlpha;

    public void SetEdgesAlpha(float alpha)
    {
        edgesAlpha = alpha;
        foreach (var edge in edges) edge.Alpha = alpha;
    }

    public void Show(Point point)
    {
        Point = point;
        Object.Position = point.ToVector();
        Draw(Object, (point.X + point.Y) % 2 == 0 ? "pieces/ground-a" : "pieces/ground-b", -3);
        foreach (var tile in OutlineTile.Of(point, cell => Loc.Grid.IsOnField(cell)))
            edges.Add(Draw(new("Edge", Object) { Position = tile.Place, Rotation = tile.Rotation }, $"pieces/edge-{tile.Shape}".ToLowerInvariant(), -2));
    }

    static Sprite Draw(SceneObject thing, string picture, int order)
    {
        var sprite = thing.Add<Sprite>();
        (sprite.Name, sprite.IsTile, sprite.Order) = (picture, true, SortingHelper.GetSortingOrder(Layer.SecondBack, order));
        return sprite;
    }
}
