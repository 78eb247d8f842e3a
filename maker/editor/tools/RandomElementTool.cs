namespace Redactor;

/// <summary>Places an element that becomes one of several kinds when the level begins.</summary>
public sealed class RandomElementTool(Dictionary<ElementType, int> probabilities) : BaseTool(ElementType.Random)
{
    public Dictionary<ElementType, int> Probabilities => probabilities;

    /// <summary>Removed first: two random elements count as equal whatever their weights are.</summary>
    protected override void OnApply()
    {
        Cell.RemoveLayerData(Layer.Match);
        Cell.SetLayerData(Layer.Match, new() { Element = ElementType.Random, IsRandomColor = true, Probabilities = new(probabilities) });
    }
}
