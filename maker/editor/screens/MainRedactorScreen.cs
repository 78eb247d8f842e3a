namespace Redactor;

/// <summary>Shows the levels that can be edited, a page at a time.</summary>
public sealed class MainRedactorScreen : BaseScreen
{
    [Bind] readonly Button backButton = null!, refreshButton = null!, saveAllButton = null!;
    [Bind] readonly HubLevelsContainer hub = null!;

    static DBStorageData Storage => App.Redactor.Models.DBStorage;

    protected override void OnCreated()
    {
        AddController(backButton, static () => UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(new()));
        AddController(refreshButton, Storage.Refresh);
        AddController(saveAllButton, Storage.SaveAll);
    }

    /// <summary>What was changed and not saved is forgotten here.</summary>
    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        hub.Fit();
        Storage.Initialize();
        saveAllButton.Object.IsOn = Storage.Service.CanSaveAll;
        hub.ApplyCurrentHub();
    }
}
