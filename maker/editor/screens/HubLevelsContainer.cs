namespace Redactor;

/// <summary>The levels of the current hub's page, and the way to the other pages.</summary>
public sealed class HubLevelsContainer : BaseViewItem
{
    /// <summary>A card with the gap beside it, and what stands above and below all cards.</summary>
    const float CardWidth = 372, CardHeight = 412, Gap = 16, Margin = 24, Above = 156, Below = 250;

    List<LevelItem> levelItems = [];
    Vector2 seen;

    [Bind] readonly Button addButton = null!;
    [Bind] readonly DropDown usersDropdown = null!;
    [Bind] readonly Toggle isLocalToggle = null!;
    [Bind] readonly ItemsGenerator generator = null!, pagesContainer = null!;

    static DBStorageData Storage => App.Redactor.Models.DBStorage;

    public void ApplyCurrentHub()
    {
        if (Storage.CurrentHub is not { } hub) return;
        if (hub is { IsLoaded: true, PageCount: > 0 } && hub.PageCount < hub.PageNum)
        {
            // The last level of the last page has been deleted.
            OpenPage(hub.PageCount);
            return;
        }
        usersDropdown.Chosen = Storage.Users.ToList().FindIndex(user => user.Equals(hub.Name, StringComparison.OrdinalIgnoreCase));
        generator.Clear();
        levelItems = generator.Generate<LevelItem, EditorLevelData>(hub.GetLevels());
        foreach (var item in levelItems) item.OnButtonsActiveToggled += HideOthers;
        ShowPages(hub.PageCount, hub.PageNum);
    }

    protected override void OnCreated()
    {
        AddController(addButton, static () => App.Redactor.Controllers.Levels.Create(Storage.CurrentHub!));
        usersDropdown.Add(Storage.Users);
        usersDropdown.Object.IsOn = Storage.Users.Count > 1;
        isLocalToggle.Object.IsOn = Storage.Service.HasPrivateLevels;
        isLocalToggle.IsOn = Storage.IsPrivate;
        isLocalToggle.IsInteractable = !AppConfig.GUEST_BUILD;
        isLocalToggle.Changed += static value => Storage.IsPrivate = value;
        usersDropdown.Changed += static index => Storage.ChangeCurrentHub(Storage.Users[index]);
        Storage.HubsChangedEvent += ApplyCurrentHub;
        Storage.CurrentHubChangedEvent += ApplyCurrentHub;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (seen != Object.Host.Screen.Window) Fit();
    }

    /// <summary>As many levels as the window has room for.</summary>
    public void Fit()
    {
        var screen = Object.Host.Screen;
        seen = screen.Window;
        var side = (screen.Whole.X - screen.Size.X) / 2;
        generator.Object.Lay().Fill(Margin - side, Above, Margin - side, Below);
        var columns = (int)((screen.Whole.X - 2 * Margin + Gap) / CardWidth);
        var rows = (int)((screen.Size.Y - Above - Below + Gap) / CardHeight);
        Storage.LevelsPerPage = columns * rows;
    }

    protected override void OnDestroyed()
    {
        Storage.HubsChangedEvent -= ApplyCurrentHub;
        Storage.CurrentHubChangedEvent -= ApplyCurrentHub;
    }

    void ShowPages(int count, int current)
    {
        pagesContainer.Clear();
        var pages = pagesContainer.Generate<PageItem>(count);
        for (var i = 0; i < count; i++) pages[i].Initialize(i + 1, current == i + 1, OpenPage);
    }

    static void OpenPage(int page) => Storage.CurrentPageNum = page;

    void HideOthers(LevelItem shown)
    {
        foreach (var item in levelItems)
            if (item != shown && shown.ButtonsActive) item.ButtonsActive = false;
    }
}
