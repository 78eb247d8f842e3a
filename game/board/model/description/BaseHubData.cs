namespace Loc.Models.Levels;

/// <summary>Walks a collection of levels by their ids; levels of other collections have no neighbours here.</summary>
public abstract class BaseHubData : IHubData
{
    public const string Production = "production";

    public abstract string Name { get; }

    public virtual bool IsProduction => string.Equals(Name, Production, StringComparison.OrdinalIgnoreCase);

    public abstract ILevelData CreateLevel(int levelNum);

    public abstract void Refresh();

    /// <summary>The levels in the order of the hub.</summary>
    public abstract List<ILevelData> GetILevels();

    public virtual ILevelData? GetNextLevel(ILevelData current) => GetBeside(current, 1);

    public virtual ILevelData? GetPreviosLevel(ILevelData current) => GetBeside(current, -1);

    public virtual bool IsFirst(ILevelData current) => current.Hub == this && GetILevels() is [var first, ..] && first.LevelID == current.LevelID;

    public virtual bool IsLast(ILevelData current) => current.Hub == this && GetILevels() is [.., var last] && last.LevelID == current.LevelID;

    ILevelData? GetBeside(ILevelData current, int step)
    {
        if (current.Hub != this) return null;
        var levels = GetILevels();
        for (var i = 0; i < levels.Count; i++)
            if (levels[i].LevelID == current.LevelID && i + step >= 0 && i + step < levels.Count) return levels[i + step];
        return null;
    }
}
