namespace Core.UI;

/// <summary>Hangs a shared piece of the interface below its object.</summary>
public sealed class ComponentLoader : Component
{
    public string path { get; init; } = "Prefabs/UI/Components/";

    /// <summary>The name of the piece.</summary>
    public required string componentName { get; init; }

    public SceneObject? Load() => SpawnUtils.Create(path + componentName, Object);

    protected override void OnCreated() => Load();
}
