namespace Engine;

/// <summary>Treats everything below it, and on its own object, as one thing.</summary>
public sealed class Group : Component, IFading
{
    /// <summary>Fades the whole as one picture, so that nothing shines through what covers it.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>When off, the controls below take no clicks, but still shield what lies under them.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>When off, touches go through everything below to what lies under it.</summary>
    public bool CatchesTouches { get; set; } = true;
}
