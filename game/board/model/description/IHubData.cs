namespace Loc.Models.Levels;

/// <summary>A named, ordered collection of levels.</summary>
public interface IHubData
{
    string Name { get; }
    bool IsProduction { get; }
    ILevelData CreateLevel(int levelNum);
    void Refresh();
    ILevelData? GetNextLevel(ILevelData current);
    ILevelData? GetPreviosLevel(ILevelData current);
    bool IsFirst(ILevelData current);
    bool IsLast(ILevelData current);
}
