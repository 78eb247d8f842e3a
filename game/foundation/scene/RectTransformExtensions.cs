namespace Core;

/// <summary>Changes one side of an interface rectangle; its pivot stays where it is.</summary>
public static class RectTransformExtensions
{
    public static void SetWidth(this Area area, float width) => area.Size = new(width, area.Size.Y);

    public static void SetHeight(this Area area, float height) => area.Size = new(area.Size.X, height);
}
