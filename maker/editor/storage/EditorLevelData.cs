namespace Redactor;

/// <summary>A level that the editor can store.</summary>
public sealed class EditorLevelData(DBHubData hub) : DBLevelData(hub)
{
    public event Action<EditorLevelData>? SaveEvent;
    public event Action<EditorLevelData>? FailToSaveEvent;

    static LevelService Service => App.Redactor.Models.DBStorage.Service;

    public override void Save(LevelConfigData data, bool requiresPassword)
    {
        ConfigData = data;
        Service.Save(this, problem =>
        {
            InfoRedactorDialog.ShowProblem(problem);
            (problem == null ? SaveEvent : FailToSaveEvent)?.Invoke(this);
        });
    }

    public override void Delete() => Service.RemoveOne(this, problem =>
    {
        InfoRedactorDialog.ShowProblem(problem);
        if (problem == null) RaiseDeleted();
    });
}
