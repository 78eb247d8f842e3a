namespace Core;

public static class MathHelper
{
    /// <summary>Brings a value of one range (from X to Y) to the same place in another; what lies outside goes to the nearer end.</summary>
    public static float NormalizeValueWithNewRange(float value, Vector2 oldRange, Vector2 newRange) =>
        float.Lerp(newRange.X, newRange.Y, Math.Clamp((value - oldRange.X) / (oldRange.Y - oldRange.X), 0, 1));

    /// <summary>The direction from one point to another in radians, from 0 up to a full turn.</summary>
    public static float GetAngle(Vector2 startPoint, Vector2 targetPoint)
    {
        var way = targetPoint - startPoint;
        if (way == Vector2.Zero) return MathF.PI / 2;
        way = Vector2.Normalize(way);
        var angle = MathF.Acos(Math.Clamp(way.X, -1, 1));
        return way.Y < 0 ? MathF.Tau - angle : angle;
    }

    /// <summary>
    /// The point where a straight line from a point outside touches the circle. From inside there is none, and the result is not a number.
    /// </summary>
    public static Vector2 GetTangentStraightPoint(Vector2 point, Vector2 center, float radius, bool clockwise)
    {
        var toCenter = center - point;
        var tangent = toCenter.LengthSquared() - radius * radius;
        var y = Math.Abs(point.Y - center.Y) < 1e-5f ? point.Y + .001f : point.Y;
        var slope = (center.X - point.X) / (y - center.Y);
        var offset = (radius * radius + y * y + point.X * point.X - center.X * center.X - center.Y * center.Y - tangent) / (2 * (y - center.Y));
        var a = 1 + slope * slope;
        var b = 2 * (slope * (offset - center.Y) - center.X);
        var c = center.X * center.X + (offset - center.Y) * (offset - center.Y) - radius * radius;
        var root = MathF.Sqrt(b * b - 4 * a * c);
        var first = OnLine((root - b) / (2 * a));
        var second = OnLine((-b - root) / (2 * a));
        var firstIsLeft = toCenter.X * (first.Y - point.Y) - toCenter.Y * (first.X - point.X) > 0;
        return firstIsLeft == clockwise ? second : first;

        Vector2 OnLine(float x) => new(x, offset + slope * x);
    }

    [Spare] public static bool IsRightTurn(Vector2 from, Vector2 to) => from.X * to.Y > from.Y * to.X;

    [Spare] public static bool InRange(float value, float min, float max) => min <= value && value <= max;

    [Spare] public static bool InRange(int value, int min, int max) => min <= value && value <= max;
}
