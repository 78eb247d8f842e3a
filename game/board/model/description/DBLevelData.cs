using System.Xml.Linq;

namespace Loc.Models.Levels;

/// <summary>
/// A stored level as the game reads it. Its description is read when it is first asked for; one that can't be read
/// is replaced by a plain level, so that the level keeps its place on the map.
/// </summary>
public class DBLevelData(IHubData? hub) : ILevelData
{
    string? text;
    LevelConfigData? config;

    public event Action? DeleteEvent;

    public IHubData? Hub { get; } = hub;
    public int LevelID { get; set; } = -1;
    public int LevelNum { get; set; }
    public int Version { get; set; }
    [Spare] public int ABTest { get; set; }
    public bool IsPrivate { get; set; }
    public string? OwnerName { get; set; }
    public string Name => $"Level {LevelNum}";
    public bool IsProduction => string.Equals(OwnerName, BaseHubData.Production, StringComparison.OrdinalIgnoreCase);

    public LevelConfigData ConfigData
    {
        get => config ??= ReadConfig();
        set => config = value;
    }

    public DBLevelData(XElement levelXml, IHubData? hub, bool isMapLevels) : this(hub) => ParseXml(levelXml, isMapLevels);

    /// <summary>The map's levels and the editor's name their attributes differently.</summary>
    public void ParseXml(XElement levelXml, bool isMapLevels)
    {
        LevelID = XMLParsingHelper.ParseIntAttr(levelXml, "levelId");
        if (isMapLevels)
        {
            LevelNum = XMLParsingHelper.ParseIntAttr(levelXml, "num");
            Version = XMLParsingHelper.ParseIntAttr(levelXml, "version");
        }
        else
        {
            LevelNum = XMLParsingHelper.ParseIntAttr(levelXml, "levelNum");
            IsPrivate = XMLParsingHelper.ParseStringBoolAttr(levelXml, "isPrivate");
            OwnerName = XMLParsingHelper.ParseStringAttr(levelXml, "author");
        }
        (text, config) = (levelXml.Value, null);
    }

    /// <summary>Only levels of the editor can be stored.</summary>
    public virtual void Save(LevelConfigData data, bool requiresPassword) => throw new NotSupportedException($"{Name} can't be changed.");

    public virtual void Delete() => throw new NotSupportedException($"{Name} can't be deleted.");

    public virtual void LoadConfig(Action<LevelConfigData> callback) => callback(ConfigData);

    protected void RaiseDeleted() => DeleteEvent.SafeInvoke();

    LevelConfigData ReadConfig()
    {
        var source = text;
        text = null;
        if (source == null) return new();
        try
        {
            return LevelConfigText.Read(source);
        }
        catch (Exception exception)
        {
            Log.Error($"{Name} (id {LevelID}) can't be read: {exception.Message}");
            return LevelConfigText.GetDefaultLevel();
        }
    }
}
