namespace Loc.Core.History;

/// <summary>Records the lower layers of the fall paths' cells, and puts them back.</summary>
public static class HistoryExtentions
{
    static readonly Layer[] layers = [Layer.SecondBack, Layer.Back, Layer.Match];

    public static HistoryLocation Save(this Location location) => new(Save(location.Grid));

    public static List<HistoryElement> Save(this LocationGrid grid)
    {
        var saved = new List<HistoryElement>(grid.SizeX * grid.SizeY);
        foreach (var layer in layers)
            foreach (var point in grid.GetEnumerable(layer))
                if (grid[point] is { } element) saved.Add(Save(element));
        return saved;
    }

    public static HistoryElement Save(this Element element) =>
        new(element.Type, element.Point, element.Armor?.InitialHp ?? 0, element.Armor?.Hp ?? 0, element.Colorizer?.Color ?? 0);

    /// <summary>Going back is no play: what is removed on the way counts for no goal and brings no score.</summary>
    public static void Read(this Location location, HistoryLocation saved)
    {
        var score = location.Model.Score.Data.Value;
        location.Model.Progress.KeepTotals(() => location.Grid.Read(saved.Grid));
        location.Model.Score.Data.Value = score;
    }

    public static void Read(this LocationGrid grid, List<HistoryElement> saved)
    {
        foreach (var layer in layers)
            foreach (var point in grid.GetEnumerable(layer))
                grid[point]?.Armor?.Hit(ElementType.Null, HitType.ForceKill);
        foreach (var element in saved) App.Location!.Read(element);
    }

    /// <summary>A piece that could not be removed, because something holds it, stays what it is.</summary>
    public static void Read(this Location location, HistoryElement saved)
    {
        if (location.Grid.Contains(saved.Point)) return;
        var element = location.SpawnAndAddElement(saved.Type, saved.Point, saved.Color);
        if (element.Armor is not { } armor) return;
        armor.Initialize(saved.MaxHp);
        armor.Hp = saved.Hp;
    }
}
