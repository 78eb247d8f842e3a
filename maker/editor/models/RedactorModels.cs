namespace Redactor;

public sealed class RedactorModels
{
    public GlobalData Global { get; } = new();

    /// <summary>The description that is being edited: the very one that the stored level holds.</summary>
    public LevelConfigData ActiveLevel { get; set; } = new();

    public ToolsData Tools { get; } = new();
    public LayersData Layers { get; } = new();
    public DBStorageData DBStorage { get; } = new();
}
