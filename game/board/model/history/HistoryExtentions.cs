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
        new(element.Type, element.Point, element.Armor?.InitialHp ?? 0, element.Armor?.Hp ?? 0, element.Colorizer?.Color ?? 0)
        {
            Direction = element.Directioner?.Direction ?? Directions.Up,
            Size = element.Sizer?.ComplexElementType ?? ComplexElementType.NULL,
            IsLit = element.Armor is TriggerArmor { IsTriggered: true },
        };

    public static void Read(this Location location, HistoryLocation saved) => location.Grid.Read(saved.Grid);

    /// <summary>Going back is no play: nothing is hit on the way, so nothing wakes up, fires or counts.</summary>
    public static void Read(this LocationGrid grid, List<HistoryElement> saved)
    {
        foreach (var layer in layers)
            foreach (var point in grid.GetEnumerable(layer))
                grid[point]?.TakeOff();
        foreach (var element in saved) grid.Level.Read(element);
    }

    /// <summary>The cells of a large piece come back with the piece itself.</summary>
    public static void Read(this Location location, HistoryElement saved)
    {
        if (saved.Type == ElementType.BaseSubordinate) return;
        var element = location.SpawnWhole(saved.Type, saved.Point, saved.Color, saved.Direction, saved.Size, saved.MaxHp);
        element.Armor?.Hp = saved.Hp;
        if (saved.IsLit) (element.Armor as TriggerArmor)?.StayLit();
    }
}
