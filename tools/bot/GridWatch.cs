namespace Loc.Bot;

/// <summary>
/// Looks after every command whether the board is whole, and whether the goals have missed a piece that has gone. What is wrong is reported
/// as an error.
/// </summary>
public sealed class GridWatch : LocController
{
    readonly HashSet<Element> seen = [];
    readonly Dictionary<Element, (int Placement, int Colour)> coloured = [];
    readonly Dictionary<int, int> gone = [];

    public override void OnStep()
    {
        CheckGoals();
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

    /// <summary>Goals may have counted more: what comes and goes within one command is not seen here.</summary>
    void CheckGoals()
    {
        foreach (var (element, (placement, colour)) in coloured)
            if (element.Placement != placement || element.Armor!.IsDestroyed) gone[colour] = gone.GetValueOrDefault(colour) + 1;
        coloured.Clear();
        foreach (var element in Loc.Grid.GetAllElements())
            if (element.Colorizer is { } colorizer) coloured[element] = (element.Placement, colorizer.Color);
        foreach (var goal in Loc.Model.Goals.Goals.OfType<RemoveSimpleGoal>())
            if (gone.GetValueOrDefault(goal.Color) is var missing && goal.Current < missing)
                Log.Error($"{missing} pieces of the colour {goal.Color} have gone, and the goal counts {goal.Current}.");
    }

    void Check(Element element, Point slot)
    {
        if (!seen.Add(element)) Log.Error($"{element.Type} stands twice on the board, also at {slot}.");
        if (element.Point != slot || element.Point.Layer != slot.Layer) Log.Error($"{element.Type} at {slot} takes itself to be at {element.Point}.");
        if (!element.Object.IsActive) Log.Error($"{element.Type} at {slot} is free to be used elsewhere.");
    }
}
