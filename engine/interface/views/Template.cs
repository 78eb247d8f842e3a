namespace Engine;

/// <summary>A row or a tile of a layout that code copies as often as it needs; itself it is never seen.</summary>
public sealed class Template : Component
{
    internal Func<SceneObject, SceneObject> Make { private get; init; } = null!;

    /// <summary>An active copy, by itself below the same parent.</summary>
    public SceneObject Copy(SceneObject? parent = null) => Make(parent ?? Object.Parent!);
}
