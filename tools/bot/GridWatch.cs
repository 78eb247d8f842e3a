namespace Loc.Bot;

/// <summary>Looks after every command whether the board is whole, and reports what is not as an error.</summary>
public sealed class GridWatch : LocController
{
    readonly HashSet<Element> seen = [];

    public override void OnStep()
    {
        seen.Clear();
        var grid = Loc.Grid;
        for (var x = 0; x < grid.SizeX; x++)
            for (var y = 0; y < grid.SizeY; y++)
                for (var layer = Layer.SecondBack; layer <= Layer.Blocker; layer++)
                    if (grid[x, y, layer] is { } element) Check(element, new(x, y, layer));
        foreach (var pool in Loc.View.ElementsPool.Pools.Values)
            foreach (var thing in pool.Objects)
                if (thing.IsOn && thing.Get<Element>() is { } stray && !seen.Contains(stray) && !Loc.View.DecorGrid.Contains(stray))
                    Log.Error($"{stray.Type} is in use but not on the board.");
    }

    void Check(Element element, Point slot)
    {
        if (!seen.Add(element)) Log.Error($"{element.Type} stands twice on the board, also at {slot}.");
        if (element.Point != slot || element.Point.Layer != slot.Layer) Log.Error($"{element.Type} at {slot} takes itself to be at {element.Point}.");
        if (!element.Object.IsActive) Log.Error($"{element.Type} at {slot} is free to be used elsewhere.");
    }
}
