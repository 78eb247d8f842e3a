namespace Redactor;

/// <summary>Places an element, and takes away what is in its way on the same layer.</summary>
public sealed class ElementTool(ElementType type) : BaseTool(type)
{
    public Directions Direction { get; init; } = Directions.Up;
    public byte Color { get; init; }
    public bool IsRandom { get; init; }
    public int Health { get; init; }
    public ComplexElementType Size { get; init; }
    public Layer Layer { get; init; } = Layer.Match;

    public LayerConfigData MakeEntry() => new()
    {
        Element = Type, Direction = Direction, ComplexElementType = Size, Color = Color, Hp = Health, IsRandomColor = IsRandom,
    };

    protected override void OnApply()
    {
        var place = Footprint.Of(FindCell(), Size, Direction);
        if (!place.Cells.All(static point => Grid.Exist(point) && Grid[point].Type == CellType.Normal)) return;
        ClearIntersectingObjects(place);
        Cell.SetLayerData(Layer, MakeEntry());
    }

    void ClearIntersectingObjects(Footprint place)
    {
        for (var x = 0; x < Grid.SizeX; x++)
            for (var y = 0; y < Grid.SizeY; y++)
                if (Grid[x, y].GetLayerData(Layer) is { } data && Footprint.Of(new(x, y), data).Meets(place)) Grid[x, y].RemoveLayerData(Layer);
    }
}
