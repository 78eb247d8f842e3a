namespace Engine;

/// <summary>Cuts everything below its object to the object's area.</summary>
public sealed class Mask : Component
{
    /// <summary>Radius of the corners.</summary>
    public float Round { get; set; }
}
