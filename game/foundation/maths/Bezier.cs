namespace Core;

/// <summary>A cubic curve from P1 to P2, pulled towards C1 at its start and C2 at its end.</summary>
public readonly record struct Bezier(Vector2 P1, Vector2 P2, Vector2 C1, Vector2 C2)
{
    public Vector2 GetPoint(float t)
    {
        t = Math.Clamp(t, 0, 1);
        var u = 1 - t;
        return u * u * u * P1 + 3 * u * u * t * C1 + 3 * u * t * t * C2 + t * t * t * P2;
    }
}
