using Loc.Core.GridWorks.Enumerables;

namespace Loc.Core.GridWorks;

/// <summary>
/// The board: one slot for each column, row and layer. An element that is written into a slot takes its point;
/// every write is announced.
/// </summary>
public sealed class LocationGrid(int sizeX, int sizeY) : LocContext
{
    const int Layers = (int)Layer.Blocker + 1;

    /// <summary>Columns outermost, then rows, then layers: the order in which every query answers.</summary>
    readonly Element?[] items = new Element?[sizeX * sizeY * Layers];

    /// <summary>How many of each kind stand on the board: most searches are for kinds that do not.</summary>
    readonly int[] counts = new int[(int)ElementType.Gravitation + 1];

    /// <summary>Raised after every write, also of nothing.</summary>
    public event Action<Point>? OnCellChanged;

    /// <summary>The level whose board this is.</summary>
    public Location Level => Loc;

    public int SizeX { get; } = sizeX;
    public int SizeY { get; } = sizeY;

    public Element? this[Point point]
    {
        get => this[point.X, point.Y, point.Layer];
        set
        {
            ref var slot = ref items[IndexOf(point.X, point.Y, point.Layer)];
            if (value != null && slot != null) Log.Error($"Setting value to not null cell error. Point: {point}");
            if (slot != null) counts[(int)slot.Type]--;
            slot = value;
            if (value != null)
            {
                counts[(int)value.Type]++;
                var hasMoved = value.Point != point;
                value.Point = point;
                if (hasMoved) value.OnPositionChange();
            }
            OnCellChanged.SafeInvoke(point);
        }
    }

    public Element? this[int x, int y, Layer layer] => items[IndexOf(x, y, layer)];

    public bool Exist(Point point) => Exist(point.X, point.Y, point.Layer);

    public bool Exist(int x, int y, Layer layer) => (uint)x < (uint)SizeX && (uint)y < (uint)SizeY && (uint)layer < Layers;

    public bool Contains(Point point) => Exist(point) && this[point] != null;

    public bool Contains(ElementType type) => counts[(int)type] > 0;

    /// <summary>True for a hole in the board; false off the board.</summary>
    public bool IsEmpty(Point point) => Exist(point) && this[point.X, point.Y, Layer.Fore] is { Type: ElementType.Empty };

    public bool IsOnField(Point point) => Exist(point) && this[point.X, point.Y, Layer.Fore] is not { Type: ElementType.Empty };

    /// <summary>Lets the pieces of two cells change places; either cell may be empty.</summary>
    public void Exchange(Point one, Point other)
    {
        var (first, second) = (this[one], this[other]);
        this[one] = null;
        this[other] = null;
        this[one] = second;
        this[other] = first;
    }

    public List<Element> GetAllElements()
    {
        var found = new List<Element>(SizeX * SizeY * 3);
        GetAllElements(found);
        return found;
    }

    /// <summary>Fills a list that the caller keeps, for walks that are made again and again.</summary>
    public void GetAllElements(List<Element> found)
    {
        found.Clear();
        foreach (var element in items)
            if (element != null) found.Add(element);
    }

    public List<Element> GetAllElementsOfType(ElementType type)
    {
        var found = new List<Element>(SizeX * SizeY);
        foreach (var element in items)
            if (element != null && element.Type == type) found.Add(element);
        return found;
    }

    public List<Element> GetAllElementsAtXY(Point point)
    {
        var found = new List<Element>(Layers);
        for (var layer = Layer.SecondBack; layer <= Layer.Blocker; layer++)
            if (this[point.X, point.Y, layer] is { } element) found.Add(element);
        return found;
    }

    public List<Element> GetAllElementsOnLayer(Layer layer)
    {
        var found = new List<Element>(SizeX * SizeY);
        for (var i = (int)layer; i < items.Length; i += Layers)
            if (items[i] is { } element) found.Add(element);
        return found;
    }

    /// <summary>The pieces above, to the right, below and to the left.</summary>
    public List<Element> GetNeighbours(Point point)
    {
        var found = new List<Element>(4);
        foreach (var direction in DirectionsConfig.Directions)
            if (point + direction is var beside && Contains(beside)) found.Add(this[beside]!);
        return found;
    }

    /// <summary>The stops of the level's fall paths, on the given layer.</summary>
    public GridEnumerable GetEnumerable(Layer layer) => new(Loc.GridNavigation, layer);

    /// <summary>The place and the size of a cell in the world.</summary>
    public (Vector2 Position, float Size) GetElemSuperGlobalRect(Point point)
    {
        var board = Loc.View.GridPositioner;
        return (board.Object.ToWorld(point.ToVector()), board.GetScale() * LocConfig.CellSize);
    }

    /// <summary>Where a cell is heard, from -1 for left to 1 for right: a little to its side, so that both ears take part.</summary>
    public float PanOf(Point point)
    {
        const float Most = .3f, FarthestColumn = 4;
        return Math.Clamp((point.X - (SizeX - 1) / 2f) / FarthestColumn, -1, 1) * Most;
    }

    int IndexOf(int x, int y, Layer layer)
    {
        if (!Exist(x, y, layer)) throw OffBoard(x, y, layer);
        return (x * SizeY + y) * Layers + (int)layer;
    }

    /// <summary>Stands apart, so that the compiler puts the lookup itself into the loops that make it all the time.</summary>
    ArgumentOutOfRangeException OffBoard(int x, int y, Layer layer) =>
        new(nameof(x), $"{new Point(x, y, layer)} is not on a board of {SizeX} by {SizeY}.");
}
