/*
 * Quarter turns that keep the length: (1, 0) becomes (0, 1) or (0, -1).
 */
namespace Core;

[Spare]
public static class VectorUtils
{
    public static Vector2 PerpendicularClockwise(this Vector2 v) => new(-v.Y, v.X);

    public static Vector2 PerpendicularCounterClockwise(this Vector2 v) => new(v.Y, -v.X);
}
