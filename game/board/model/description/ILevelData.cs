namespace Loc.Models.Levels;

/// <summary>One stored level.</summary>
public interface ILevelData
{
    event Action? DeleteEvent;
    bool IsPrivate { get; set; }
    string Name { get; }
    int LevelNum { get; set; }
    IHubData? Hub { get; }

    /// <summary>The storage's own number, -1 until it is known.</summary>
    int LevelID { get; }
    int Version { get; }
    LevelConfigData ConfigData { get; }
    void Save(LevelConfigData data, bool requiresPassword);
    void Delete();
    void LoadConfig(Action<LevelConfigData> callback);
}
