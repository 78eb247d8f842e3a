using System.Xml.Linq;

namespace Loc.Models.Levels;

/// <summary>The levels of the map. They can only be read.</summary>
public sealed class LevelsMapHubData(string name) : BaseHubData
{
    List<DBLevelData> levels = [];

    public override string Name => name;

    /// <summary>The catalogue: an entry for each level, in the same order.</summary>
    public List<LocationData> locations { get; private set; } = [];

    /// <summary>Takes the levels of a document. When it is damaged this throws, and the hub keeps what it had.</summary>
    public void InitLevelsFromXML(XDocument document)
    {
        levels = LevelsMapXmlHelper.ParseLevelsXML(document, this, out _);
        locations = CreateLocationsList();
    }

    public List<LocationData> CreateLocationsList() =>
        levels.ConvertAll(level => new LocationData { Id = level.LevelID, Name = level.Name, LevelData = level, Number = level.LevelNum });

    public override List<ILevelData> GetILevels() => [.. levels];

    /// <summary>The content version of a level number; -1 when there is none.</summary>
    public int GetLevelVersion(int levelNum) => levels.Find(level => level.LevelNum == levelNum)?.Version ?? -1;

    public override ILevelData CreateLevel(int levelNum) => throw new NotSupportedException("LevelsMap hub can't create levels");

    public override void Refresh() { }

    /// <summary>Tells which levels have which size.</summary>
    [Spare] public void LogLevelsSizes() => Log.Error(string.Concat(levels
        .GroupBy(static level => level.ConfigData.GetSize(), static level => level.LevelNum)
        .Select(static size => $"Size {size.Key.X}x{size.Key.Y}: {string.Join(", ", size)}\n")));
}
