using System.Xml;
using System.Xml.Linq;
using Orvane;

/// <summary>The catalogue of levels, and what the map should show next.</summary>
public sealed class MapData
{
    const int WeekDays = 7;
    const string LevelsFile = "levels/levels.xml";

    /// <summary>The map opens the next level with a show.</summary>
    public bool AnimateOpening { get; set; }

    /// <summary>The level played last, and whether it was won.</summary>
    public int lastPlayedLevel { get; set; }
    public bool levelCompleted { get; set; }

    public LevelsMapHubData Hub { get; } = new("Production");

    /// <summary>Reads the levels: those that the server sent, when they are newer than the game's own and whole.</summary>
    public void Initialize()
    {
        if (App.Models.RemoteConfig.GetLevelsXML() is { } cached && Read(cached)) return;
        if (Host.One<Content>().Text(LevelsFile) is { } shipped) Read(shipped);
    }

    public List<LocationData> GetLocations() => Hub.locations;

    /// <summary>The entry after this one; null for the last, and for one that is not in the catalogue.</summary>
    public LocationData? GetNextLocation(LocationData data) =>
        Hub.locations.IndexOf(data) is >= 0 and var index && index + 1 < Hub.locations.Count ? Hub.locations[index + 1] : null;

    public int GetLastAvailableLevel() => Hub.locations.Count - 1;

    public int GetLevelVersion(int levelNum) => Hub.GetLevelVersion(levelNum);

    /// <summary>Says whether today's bonus is due, and takes note that it is being shown.</summary>
    public bool CanShowSmartDayliBonus()
    {
        var cloud = OrvaneMain.Instance;
        var (last, now) = (cloud.SmDaBoDate, TimeUtils.Now);
        if (App.Models.MapProgressManager.MaxDoneLevel < AppConfig.SmartDailyBonusFromLevel || cloud.DataSave.AllSessionCount.Value < 2) return false;
        if (last > now)
        {
            cloud.SmDaBoIndex = 1;
            return false;
        }
        if (last.Date == now.Date) return false;
        cloud.SmDaBoIndex = last.Date == now.Date.AddDays(-1) && cloud.SmDaBoIndex < WeekDays ? cloud.SmDaBoIndex + 1 : 1;
        cloud.SendToServerSmartDailyBonus(now);
        return true;
    }

    bool Read(string text)
    {
        try
        {
            Hub.InitLevelsFromXML(XDocument.Parse(text));
            return Hub.locations.Count > 0;
        }
        catch (Exception exception) when (exception is XmlException or FormatException or OverflowException)
        {
            Log.Error($"The levels can't be read: {exception.Message}");
            return false;
        }
    }
}
