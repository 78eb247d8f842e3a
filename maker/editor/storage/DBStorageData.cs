namespace Redactor;

/// <summary>All levels that can be edited, by user. The next start begins where this one ended.</summary>
public sealed class DBStorageData
{
    const string HubKey = "currentHubName", PageKey = "editor_currentPageNum";

    readonly Settings settings = Host.One<Settings>();
    readonly List<DBHubData> hubs = [];

    /// <summary>The levels of some hub are others now.</summary>
    public event Action? HubsChangedEvent;
    public event Action? CurrentHubChangedEvent;

    public LevelService Service { get; set; } = LevelService.Choose();

    public IReadOnlyList<string> Users => Service.Users;

    public DBHubData? CurrentHub { get; private set; }

    public bool CurrentHubLoaded => CurrentHub is { IsLoaded: true } hub && hub.PageNum == CurrentPageNum;

    /// <summary>Shows the private levels, and makes new ones so. Guests have no others.</summary>
    public bool IsPrivate
    {
        get => field || AppConfig.GUEST_BUILD;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    } = true;

    public int CurrentPageNum
    {
        get => settings.GetInt(PageKey, 1);
        set => settings.Set(PageKey, value);
    }

    public void Initialize()
    {
        hubs.Clear();
        foreach (var user in Users)
        {
            var hub = new DBHubData(user);
            hub.LocationsChangedEvent += () => HubsChangedEvent?.Invoke();
            hubs.Add(hub);
        }
        CurrentHub = hubs[Math.Max(0, Users.ToList().IndexOf(settings.GetText(HubKey)))];
        CurrentHub.PageNum = CurrentPageNum;
    }

    public void ChangeCurrentHub(string name)
    {
        var index = Users.ToList().IndexOf(name);
        if (index < 0 || hubs[index] == CurrentHub) return;
        settings.Set(HubKey, name);
        CurrentPageNum = 1;
        CurrentHub = hubs[index];
        CurrentHubChangedEvent?.Invoke();
        if (!CurrentHubLoaded) Refresh();
    }

    public void Refresh() => CurrentHub?.Refresh();

    /// <summary>Shows the page on which the level is listed.</summary>
    public void ShowPageOf(int levelNum)
    {
        if (CurrentHub is { } hub) hub.PageNum = CurrentPageNum = Service.PageOf(levelNum, hub.LevelsPerPage);
    }

    /// <summary>Writes the page's levels anew, but for those that could not even be read.</summary>
    public void SaveAll()
    {
        if (CurrentHub is not { } hub) return;
        ConfirmRedactorPasswordDialog.Ask(hub.IsProduction, code =>
        {
            foreach (var level in hub.GetLevels())
                if (level.Problem == null) level.Store(code);
        });
    }
}
