namespace Redactor;

/// <summary>Takes a stored level to where it is edited, played or deleted.</summary>
public sealed class DBLevelsController
{
    const string LAST_LEVEL_NUM = "lastCreatedLevelNum";

    /// <summary>The number that the next new level asks for: that of the level edited last.</summary>
    public int LastLevelNum
    {
        get => Host.One<Settings>().GetInt(LAST_LEVEL_NUM);
        set => Host.One<Settings>().Set(LAST_LEVEL_NUM, value);
    }

    public void Create(DBHubData hub) => ConfirmRedactorPasswordDialog.Ask(hub.IsProduction, () => Edit(hub.CreateLevel(LastLevelNum)));

    public void Edit(ILevelData level) => UIManager.ChangeScreen<LevelRedactorScreen>()?.Initialize(level);

    /// <summary>Edits the stored level with the number of one of the map, or shows the page where it should be.</summary>
    public void EditStored(int number)
    {
        var storage = App.Redactor.Models.DBStorage;
        storage.Initialize();
        storage.CurrentHub!.PageNum = storage.CurrentPageNum = (Math.Max(1, number) - 1) / storage.CurrentHub.LevelsPerPage + 1;
        if (storage.CurrentHub.GetLevels().FirstOrDefault(level => level.LevelNum == number) is { } stored) Edit(stored);
        else UIManager.ChangeScreen<MainRedactorScreen>();
    }

    public void Delete(ILevelData level)
    {
        if (level.Hub is { IsProduction: true })
        {
            ConfirmRedactorPasswordDialog.Ask(isNeeded: true, level.Delete);
            return;
        }
        var dialog = UIManager.OpenDialog<ConfirmRedactorDialog>();
        dialog.Initialize($"Delete level num:\"{level.LevelNum}\" from user \"{level.Hub?.Name}\"?");
        dialog.ConfirmEvent += level.Delete;
    }

    /// <summary>Plays the level as it is now, saved or not, unless a rule forbids it. From there the way leads back to the editor.</summary>
    public void Play(ILevelData level)
    {
        var problems = App.Redactor.Controllers.Restrictions.GetRestrictionMessage(level.ConfigData);
        if (problems != "")
        {
            UIManager.OpenDialog<RestrictionsRedactorDialog>().Initialize(problems);
            return;
        }
        App.Controllers.Locations.Play(new()
        {
            Id = -1, IsEditor = true, Name = level.Name, LevelData = level, Number = level.LevelNum, Leave = () => Edit(level),
        });
    }
}
