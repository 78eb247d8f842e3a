namespace Core.UI;

/// <summary>Turns its object on and on.</summary>
public sealed class ConstantRotation : Component
{
    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float speed { get; set; }

    protected override void OnUpdate() => Object.Rotation = (Object.Rotation + speed * Object.Host.Clock.Delta) % 360;
}
