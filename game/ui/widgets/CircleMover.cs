namespace Core.UI;

/// <summary>Hovers around the middle of the screen, on a wide ellipse.</summary>
public sealed class CircleMover : Component
{
    const float Width = 40, Height = 20, Speed = .6f;

    float angle;

    protected override void OnUpdate()
    {
        Object.WorldPosition = new(Width * MathF.Cos(angle), Height * MathF.Sin(angle));
        angle += Speed * Clock.Step;
    }
}
