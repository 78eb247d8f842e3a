namespace Redactor;

/// <summary>Makes holes, gaps and taps, and the second time normal cells again.</summary>
public sealed class CellTypeTool(ElementType element, CellType type) : BaseTool(element)
{
    protected override void OnApply()
    {
        if (!IsPartOfComplexObject()) Cell.SetType(Cell.Type == type ? CellType.Normal : type);
    }

    /// <summary>A large element would lose a part of itself.</summary>
    bool IsPartOfComplexObject()
    {
        var here = FindCell();
        for (var x = 0; x < Grid.SizeX; x++)
            for (var y = 0; y < Grid.SizeY; y++)
                if (Grid[x, y].Layers.Values.Any(data => data.IsComplexElement && Footprint.Of(new(x, y), data).Contains(here))) return true;
        return false;
    }
}
