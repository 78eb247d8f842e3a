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
        return Grid.GetPoints().Any(
            point => Grid[point].Layers.Values.Any(data => data.IsComplexElement && Footprint.Of(point, data).Contains(here)));
    }
}
