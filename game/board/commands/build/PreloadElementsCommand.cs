namespace Loc.Commands.Builders;

/// <summary>Makes as many pieces and bullets as the board can hold, so that none has to be made during play.</summary>
public sealed class PreloadElementsCommand(LevelConfigData config) : LocContext, ICommand
{
    int Cells => config.Grid.SizeX * config.Grid.SizeY;
    int LongerSide => Math.Max(config.Grid.SizeX, config.Grid.SizeY);

    public IEnumerator<Wait> Execute()
    {
        var (pool, paths) = (Loc.View.ElementsPool, Loc.Model.Config.Paths);
        foreach (var kind in PieceTable.All)
            if (kind.Falls && PreloadCount(kind.Type) is > 0 and var count) pool.Cache(paths.ElementPaths[kind.Type], count);
        pool.Cache(paths.BulletPaths[BulletType.Area], Cells * 2);
        pool.Cache(paths.BulletPaths[BulletType.Direction], Cells * 2);
        yield break;
    }

    int PreloadCount(ElementType type) =>
        Math.Max(config.Grid.Cells.Count(cell => cell.GetLayerData(Layer.Match)?.Element == type), GetSpawnMaxOnField(type));

    int GetSpawnMaxOnField(ElementType type)
    {
        if (type == ElementType.Simple) return Cells;
        // Nobody makes a dark sweet.
        if (ElementTypeMap.IsBomb(type)) return type == ElementType.SuperBomb ? 0 : LongerSide;
        if (config.SpawnTypes.GetConfigData(type) is not { IsActive: true } spawn) return 0;
        return spawn.MaxOnField > 0 ? Math.Min(spawn.MaxOnField, Cells) : LongerSide;
    }
}
