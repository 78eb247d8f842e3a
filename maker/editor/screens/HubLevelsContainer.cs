namespace Redactor;

/// <summary>The current hub, of which the window shows one page, and the way to the other pages.</summary>
public sealed class HubLevelsContainer : BaseViewItem
{
    /// <summary>A card with the gap beside it, and what stands above and below all cards.</summary>
    const float CardWidth = 372, CardHeight = 412, Gap = 16, Margin = 24, Above = 156, Below = 250;

    DBHubItem hubItem = null!;
    Vector2 seen;

    [Bind] readonly ItemsGenerator generator = null!, pagesContainer = null!;
    [Bind] readonly Label gaps = null!;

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
        hubItem.Initialize(hub);
        ShowPages(hub.PageCount, hub.PageNum);
        var missing = Storage.Service.Gaps();
        (gaps.Object.IsOn, gaps.Text) = (missing != "", $"Missing levels: {missing}");
    }

    protected override void OnCreated()
    {
        hubItem = Binder.Attach<DBHubItem>(Object);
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

    void ShowPages(int count, int current)
    {
        pagesContainer.Clear();
        var pages = pagesContainer.Generate<PageItem>(count);
        for (var i = 0; i < count; i++) pages[i].Initialize(i + 1, current == i + 1, OpenPage);
    }

    static void OpenPage(int page) => Storage.CurrentPageNum = page;
}
