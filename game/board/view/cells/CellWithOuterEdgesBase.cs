namespace Loc.View;

/// <summary>One cell of a shape, with its part of the line around the shape.</summary>
public abstract class CellWithOuterEdgesBase : LocContextBehaviour
{
    readonly List<Sprite> edges = [];
    float edgesAlpha = 1;

    public Point Point { get; private set; }

    /// <summary>The pictures of the line: this and the shape of the tile in small letters.</summary>
    protected abstract string EdgePicture { get; }

    protected abstract int EdgeOrder { get; }

    /// <summary>How much is seen of the line.</summary>
    public float GetEdgesAlpha() => edgesAlpha;

    public void SetEdgesAlpha(float alpha)
    {
        edgesAlpha = alpha;
        foreach (var edge in edges) edge.Alpha = alpha;
    }

    /// <summary>Whether a cell belongs to the shape.</summary>
    protected abstract bool Test(Point point);

    protected void Place(Point point)
    {
        Point = point;
        Object.Position = point.ToVector();
    }

    /// <summary>Hangs something on the line, which comes and goes with it.</summary>
    protected void Adorn(string picture, Vector2 place, int order, bool isMirrored = false, float rotation = 0)
    {
        var thing = new SceneObject("Adornment", Object) { Position = place, Scale = new(isMirrored ? -1 : 1, 1), Rotation = rotation };
        edges.Add(Draw(thing, picture, order));
        edges[^1].IsTile = false;
    }

    /// <summary>Draws the line anew. What it needs no more is kept for the next time.</summary>
    protected void Refresh()
    {
        var count = 0;
        foreach (var tile in OutlineTile.Of(Point, Test))
        {
            if (count == edges.Count) edges.Add(Draw(new("Edge", Object), null, EdgeOrder));
            var edge = edges[count++];
            (edge.Object.Position, edge.Object.Rotation) = (tile.Place, tile.Rotation);
            (edge.Name, edge.Alpha) = (EdgePicture + tile.Shape.ToString().ToLowerInvariant(), edgesAlpha);
        }
        for (var i = 0; i < edges.Count; i++) edges[i].IsVisible = i < count;
    }

    protected static Sprite Draw(SceneObject thing, string? picture, int order)
    {
        var sprite = thing.Add<Sprite>();
        (sprite.Name, sprite.IsTile, sprite.Order) = (picture, true, order);
        return sprite;
    }
}
