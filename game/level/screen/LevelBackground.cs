/// <summary>The scenery behind a range of levels.</summary>
public readonly record struct LevelBackground(int startLevel, int endLevel, string backgroundPath)
{
    public bool IsLevelSuit(int level) => startLevel <= level && level <= endLevel;
}
