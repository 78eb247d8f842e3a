namespace Redactor;

/// <summary>Which layers the field shows, also after the next start. What is hidden can't be cleaned away.</summary>
public sealed class LayersData
{
    const string PREF_NAME = "REDACTOR_layersVisibility";

    readonly Settings settings = Host.One<Settings>();

    readonly Dictionary<Layer, bool> layersVisibility = new()
    {
        [Layer.SecondBack] = true,
        [Layer.Back] = true,
        [Layer.Match] = true,
        [Layer.Blocker] = true,
        [Layer.Fore] = true,
        [Layer.Gravity] = false,
    };

    public event Action? ChangeEvent;

    public LayersData()
    {
        foreach (var (name, value) in Json.ParseObject(settings.GetText(PREF_NAME)) ?? [])
            if (Enum.TryParse<Layer>(name, out var layer) && value is bool visible) layersVisibility[layer] = visible;
    }

    public void SetVisible(Layer layer, bool value)
    {
        layersVisibility[layer] = value;
        settings.Set(PREF_NAME, Json.Write(layersVisibility.ToDictionary(static pair => pair.Key.ToString(), static pair => pair.Value)));
        ChangeEvent.SafeInvoke();
    }

    public bool IsVisible(Layer layer) => layersVisibility.GetValueOrDefault(layer);

    public List<Layer> GetVisibleList() => [.. layersVisibility.Where(static pair => pair.Value).Select(static pair => pair.Key)];
}
