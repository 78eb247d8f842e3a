using System.Drawing;

namespace Core;

/// <summary>The edges of a rectangle that is known by its middle: those towards the origin and those away from it.</summary>
[Spare]
public static class RectUtil
{
    public static float TopPos(RectangleF rect) => Edge(rect.Y, -rect.Height);

    public static float BottomPos(RectangleF rect) => Edge(rect.Y, rect.Height);

    public static float RightPos(RectangleF rect) => Edge(rect.X, -rect.Width);

    public static float LeftPos(RectangleF rect) => Edge(rect.X, rect.Width);

    /// <summary>What an interface rectangle covers in the world, from its upper left corner.</summary>
    public static RectangleF GetWorldRect(Area rt)
    {
        var corners = rt.WorldCorners();
        var (lowerLeft, upperLeft, upperRight) = (corners[0], corners[1], corners[2]);
        return new(upperLeft.X, upperLeft.Y, Math.Abs(upperRight.X - upperLeft.X), Math.Abs(upperLeft.Y - lowerLeft.Y));
    }

    static float Edge(float middle, float size) => (Math.Abs(middle) + size / 2) * (middle < 0 ? -1 : 1);
}
