namespace Redactor;

/// <summary>
/// Makes a level's field smaller and larger. What one press too many has taken away comes back, unless something else stands there by then.
/// </summary>
sealed class FieldSizer(LevelConfigData level)
{
    readonly Dictionary<Point, CellConfigData> lostCells = [];

    /// <summary>Large elements of which a part lay on lost cells, by their first cell.</summary>
    readonly Dictionary<(Point First, Layer Layer), LayerConfigData> lostElements = [];

    GridConfigData Grid => level.Grid;

    public void Resize(int width, int height)
    {
        foreach (var point in Grid.GetPoints())
            if (point.X >= width || point.Y >= height) lostCells[point] = Grid[point];
        level.SetSize(width, height);
        foreach (var point in Grid.GetPoints())
        {
            var cell = Grid[point];
            if (lostCells.Remove(point, out var lost)) (cell.Type, cell.Layers, cell.Decor) = (lost.Type, lost.Layers, lost.Decor);
            foreach (var (layer, element) in cell.Layers)
            {
                if (Fits(point, element)) continue;
                cell.Layers.Remove(layer);
                lostElements[(point, layer)] = element;
            }
        }
        foreach (var ((first, layer), element) in lostElements)
        {
            if (!Fits(first, element)) continue;
            lostElements.Remove((first, layer));
            if (IsFree(Footprint.Of(first, element), layer)) Grid[first].Layers[layer] = element;
        }
        foreach (var cell in Grid.Cells) cell.Refresh();
    }

    bool Fits(Point first, LayerConfigData element) => Footprint.Of(first, element).Cells.All(Grid.Exist);

    bool IsFree(Footprint place, Layer layer) => place.Cells.All(point => Grid[point].Type == CellType.Normal)
        && !Grid.GetPoints().Any(point => Grid[point].GetLayerData(layer) is { } element && Footprint.Of(point, element).Meets(place));
}
