namespace Redactor.Restrictions;

/// <summary>One rule that a level has to keep before it is played. It says what is wrong and changes nothing.</summary>
public abstract class BaseRestriction
{
    /// <summary>The level of the last check. Its columns count from the left, its rows from the top.</summary>
    public LevelConfigData LevelData { get; private set; } = new();

    protected GridConfigData Grid => LevelData.Grid;

    public virtual List<string> GetRestrictions(LevelConfigData data)
    {
        LevelData = data;
        return [];
    }

    protected IEnumerable<LayerConfigData> On(Layer layer) => Grid.Cells.Select(cell => cell.GetLayerData(layer)).OfType<LayerConfigData>();

    protected int Count(ElementType type) => Grid.Cells.Count(cell => cell.Layers.Values.Any(data => data.Element == type));
}
