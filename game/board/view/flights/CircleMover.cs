namespace Loc.View.Animations;

/// <summary>Hovers around the middle of the screen, on a wide ellipse.</summary>
public sealed class CircleMover : Component
{
    const float k = 20, s = .01f;

    float t;

    protected override void OnUpdate()
    {
        Object.WorldPosition = new(2 * k * MathF.Cos(t), k * MathF.Sin(t));
        t += s;
    }
}
