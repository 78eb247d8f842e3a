namespace Redactor.Restrictions;

/// <summary>A large element lies on the board with all its cells, and no other lies over it.</summary>
public sealed class FootprintRestriction : BaseRestriction
{
    const string OutsideError = "Element leaves the field: ";
    const string OverlapError = "Element covers another one: ";

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        foreach (var point in Grid.GetPoints())
            foreach (var (layer, element) in Grid[point].Layers)
                if (element.IsComplexElement && Check(point, layer, element) is { } error) errors.Add($"{error}{element.Element} {point}");
        return errors;
    }

    string? Check(Point point, Layer layer, LayerConfigData element)
    {
        foreach (var cell in Footprint.Of(point, element).Cells)
        {
            if (!Grid.Exist(cell) || Grid[cell].Type != CellType.Normal) return OutsideError;
            if (cell != point && Grid[cell].GetLayerData(layer) != null) return OverlapError;
        }
        return null;
    }
}
