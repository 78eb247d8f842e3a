namespace Redactor.Restrictions;

/// <summary>A large element lies on the board with all its cells, and no other lies over it.</summary>
public sealed class FootprintRestriction : BaseRestriction
{
    const string OutsideError = "Element leaves the field: ";
    const string OverlapError = "Element covers another one: ";

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        foreach (var point in ColumnByColumn())
            foreach (var (layer, element) in Grid[point].Layers)
                if (element.IsComplexElement && Check(point, layer, element) is { } error) errors.Add($"{error}{element.Element} {point}");
        return errors;
    }

    string? Check(Point point, Layer layer, LayerConfigData element)
    {
        var size = ComplexElementHelper.SizeOfComplexElement(element.ComplexElementType, element.Direction, false);
        for (var x = 0; x < size.X; x++)
            for (var y = 0; y < size.Y; y++)
            {
                var cell = point + new Point(x, y);
                if (!Grid.Exist(cell) || Grid[cell].Type != CellType.Normal) return OutsideError;
                if (cell != point && Grid[cell].GetLayerData(layer) != null) return OverlapError;
            }
        return null;
    }
}
