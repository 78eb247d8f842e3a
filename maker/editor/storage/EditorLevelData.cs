namespace Redactor;

/// <summary>A level that the editor can store.</summary>
public sealed class EditorLevelData(DBHubData hub) : DBLevelData(hub)
{
    public event Action? SaveEvent;

    static LevelService Service => App.Redactor.Models.DBStorage.Service;

    public override void Save(LevelConfigData data, bool requiresPassword)
    {
        ConfigData = data;
        ConfirmRedactorPasswordDialog.Ask(requiresPassword && Hub is { IsProduction: true }, () => Service.Save(this, problem =>
        {
            InfoRedactorDialog.ShowProblem(problem);
            if (problem == null) SaveEvent?.Invoke();
        }));
    }

    public override void Delete() => Service.RemoveOne(this, problem =>
    {
        InfoRedactorDialog.ShowProblem(problem);
        if (problem == null) RaiseDeleted();
    });
}
