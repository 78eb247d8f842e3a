using System.Xml;
using System.Xml.Linq;
using Orvane;

/// <summary>The catalogue of levels, and what the map should show next.</summary>
public sealed class MapData
{
    const int WeekDays = 7;
    const string LevelsFile = "levels/levels.xml";

    readonly LevelsMapHubData hub = new("Production");
    Task<XDocument>? reading;

    /// <summary>The map opens the next level with a show.</summary>
    public bool AnimateOpening { get; set; }

    /// <summary>The level played last, and whether it was won.</summary>
    public int lastPlayedLevel { get; set; }
    public bool levelCompleted { get; set; }

    /// <summary>The levels. Whoever needs them first waits until they have been read.</summary>
    public LevelsMapHubData Hub
    {
        get
        {
            if (reading is not { } begun) return hub;
            reading = null;
            if (!Take(begun)) Take(ReadShipped());
            return hub;
        }
    }

    /// <summary>Begins to read the levels beside the game: those that the server sent, when they are newer than the game's own and whole.</summary>
    public void Initialize() => reading = App.Models.RemoteConfig.GetLevelsXML() is { } sent ? Task.Run(() => XDocument.Parse(sent)) : ReadShipped();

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

    static Task<XDocument> ReadShipped()
    {
        var file = Host.One<Content>().Find(LevelsFile);
        return Task.Run(() => file == null ? new() : XDocument.Load(file));
    }

    bool Take(Task<XDocument> parsed)
    {
        try
        {
            hub.InitLevelsFromXML(parsed.GetAwaiter().GetResult());
            return hub.locations.Count > 0;
        }
        catch (Exception exception) when (exception is XmlException or FormatException or OverflowException)
        {
            var file = (exception as XmlException)?.SourceUri;
            Log.Error($"The levels can't be read: {exception.Message} {file}".TrimEnd());
            return false;
        }
    }
}
