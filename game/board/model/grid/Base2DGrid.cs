namespace Loc.Core.GridWorks.Types;

/// <summary>One value for each cell of a rectangle.</summary>
public class Base2DGrid<T>
{
    T[,] items;

    public Point Size { get; set; }

    public Base2DGrid(Point size) => (Size, items) = (size, new T[size.X, size.Y]);

    public Base2DGrid(T[,] items) => (this.items, Size) = (items, new(items.GetLength(0), items.GetLength(1)));

    public T this[int x, int y]
    {
        get => items[x, y];
        set => items[x, y] = value;
    }

    public T this[Point point]
    {
        get => items[point.X, point.Y];
        set => items[point.X, point.Y] = value;
    }

    public bool Exist(Point point) => point.X >= 0 && point.X < Size.X && point.Y >= 0 && point.Y < Size.Y;

    /// <summary>Keeps the values of the cells that both sizes have.</summary>
    [Spare] public void ResizeTo(Point newSize)
    {
        var resized = new T[newSize.X, newSize.Y];
        for (var x = 0; x < Math.Min(items.GetLength(0), newSize.X); x++)
            for (var y = 0; y < Math.Min(items.GetLength(1), newSize.Y); y++)
                resized[x, y] = items[x, y];
        (items, Size) = (resized, newSize);
    }
}
