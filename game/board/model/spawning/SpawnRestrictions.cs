namespace Loc.Models;

/// <summary>Decides the kind of each new piece: a simple one, or one of the special kinds that the level lets in.</summary>
public sealed class SpawnRestrictions : LocContext
{
    /// <summary>Each bomb that falls in may bring down the next ones: with more of them in one move the board might never rest.</summary>
    const int BombsInMove = 40;

    readonly List<(ElementType Type, TypeSpawnRestriction Restriction)> restrictions = [];
    readonly List<(ElementType Type, TypeSpawnRestriction Restriction)> candidates = [];
    int simpleElementsCount, move, bombs;

    /// <summary>Begins anew; the simple pieces weigh as much as the level has colours.</summary>
    public void Initialize(int simpleElementsCount)
    {
        this.simpleElementsCount = simpleElementsCount;
        foreach (var (_, restriction) in restrictions) restriction.Reset();
    }

    /// <summary>Adds the kind, or replaces what was said about it.</summary>
    public void AddSpawnRestriction(ElementType type, TypeSpawnRestriction restriction)
    {
        var known = restrictions.FindIndex(entry => entry.Type == type);
        if (known < 0) restrictions.Add((type, restriction));
        else restrictions[known] = (type, restriction);
    }

    public void OnElementSpawn()
    {
        foreach (var (_, restriction) in restrictions) restriction.IncrementMoves();
    }

    public ElementType GetRandomType()
    {
        OnElementSpawn();
        if (Loc.Model.Progress.Cycles.Value is var now && now != move) (move, bombs) = (now, 0);
        candidates.Clear();
        float sum = simpleElementsCount;
        foreach (var entry in restrictions)
        {
            if (!MaySpawn(entry.Type, entry.Restriction)) continue;
            sum += entry.Restriction.Probability;
            candidates.Add(entry);
        }
        var left = Loc.Flow.Random.RandomFloat(0, sum);
        foreach (var (type, restriction) in candidates)
        {
            if (left < restriction.Probability)
            {
                restriction.OnElementSpawned();
                if (ElementTypeMap.IsBomb(type)) bombs++;
                return type;
            }
            left -= restriction.Probability;
        }
        return ElementType.Simple;
    }

    public int GetNumberOfElementsOnGrid(ElementType type)
    {
        var (grid, count) = (Loc.Grid, 0);
        for (var x = 0; x < grid.SizeX; x++)
            for (var y = 0; y < grid.SizeY; y++)
                if (grid[x, y, Layer.Match] is { } element && element.Type == type) count++;
        return count;
    }

    bool MaySpawn(ElementType type, TypeSpawnRestriction restriction) =>
        !(restriction.HasTotal && restriction.Total <= 0)
        && !(bombs >= BombsInMove && ElementTypeMap.IsBomb(type))
        && !(restriction.HasMaxOnField && GetNumberOfElementsOnGrid(type) >= restriction.MaxOnField);
}
