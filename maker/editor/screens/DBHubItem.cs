namespace Redactor;

/// <summary>The levels of one user, and the choice of the user.</summary>
public sealed class DBHubItem : DataContextItem<DBHubData>
{
    List<LevelItem> levelItems = [];

    [Bind] readonly Button addButton = null!;
    [Bind] readonly DropDown usersDropdown = null!;
    [Bind] readonly Toggle isLocalToggle = null!;
    [Bind] readonly ItemsGenerator generator = null!;
    [Bind] readonly Label emptyText = null!;

    static DBStorageData Storage => App.Redactor.Models.DBStorage;

    protected override void OnCreated()
    {
        AddController(addButton, () => App.Redactor.Controllers.Levels.Create(ContextData));
        usersDropdown.Add(Storage.Users);
        usersDropdown.Object.IsOn = Storage.Users.Count > 1;
        isLocalToggle.Object.IsOn = Storage.Service.HasPrivateLevels;
        isLocalToggle.IsOn = Storage.IsPrivate;
        isLocalToggle.IsInteractable = !AppConfig.GUEST_BUILD;
        isLocalToggle.Changed += static value => Storage.IsPrivate = value;
        usersDropdown.Changed += static index => Storage.ChangeCurrentHub(Storage.Users[index]);
    }

    protected override void OnInitialize()
    {
        usersDropdown.Chosen = Storage.GetUserIndex(ContextData.Name);
        emptyText.Object.IsOn = ContextData is { IsLoaded: true, TotalLevels: 0 };
        generator.Clear();
        levelItems = generator.Generate<LevelItem, EditorLevelData>(ContextData.GetLevels());
        foreach (var item in levelItems) item.OnButtonsActiveToggled += HideOthers;
    }

    void HideOthers(LevelItem shown)
    {
        foreach (var item in levelItems)
            if (item != shown && shown.ButtonsActive) item.ButtonsActive = false;
    }
}
