namespace Redactor;

/// <summary>Saves each level of all users again, so that all are stored in the form of today.</summary>
public sealed class LevesDataSizeReducer
{
    readonly Queue<DBHubData> hubs = [];
    readonly Queue<EditorLevelData> levelsList = [];
    readonly List<string> failed = [];
    string accessCode = "";
    int saved;

    static DBStorageData Storage => App.Redactor.Models.DBStorage;

    public void Run() => ConfirmRedactorPasswordDialog.Ask(Storage.GetUserIndex(BaseHubData.Production) >= 0, code =>
    {
        accessCode = code;
        foreach (var user in Storage.Users)
            foreach (var isPrivate in Storage.Service.HasPrivateLevels ? (bool[])[true, false] : [true]) hubs.Enqueue(new(user, isPrivate));
        LoadNext();
    }, "This saves all levels of all users again.");

    /// <summary>The first page tells how many levels the user has; then all lie on one.</summary>
    void LoadNext()
    {
        if (!hubs.TryDequeue(out var hub))
        {
            Finish();
            return;
        }
        hub.LocationsChangedEvent += () =>
        {
            if (hub.IsLoaded && hub.PageCount > 1) hub.ShowPage(1, hub.TotalLevels);
            else
            {
                if (!hub.IsLoaded) failed.Add($"The levels of {hub.Name}");
                foreach (var level in hub.GetLevels()) levelsList.Enqueue(level);
                SaveNext();
            }
        };
        hub.Refresh();
    }

    void SaveNext()
    {
        if (levelsList.TryDequeue(out var level)) level.Rewrite(accessCode, problem =>
        {
            if (problem == null) saved++;
            else failed.Add($"{level.Name} of {level.OwnerName}: {problem}");
            SaveNext();
        });
        else LoadNext();
    }

    void Finish()
    {
        foreach (var level in failed) Log.Warning($"Migration fail: {level}");
        InfoRedactorDialog.ShowProblem(
            $"Migration complete: {saved} levels are saved, and {failed.Count} failed.\n\n{string.Join('\n', failed.Take(3))}".TrimEnd());
    }
}
