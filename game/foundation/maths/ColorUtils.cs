namespace Core;

/// <summary>Colours as red, green, blue and opacity from 0 to 1.</summary>
public static class ColorUtils
{
    [Spare] public static Vector4 SetAlpha(this Vector4 color, float alpha) => color with { W = alpha };

    public static Vector4 FromHexRGB(int r, int g, int b, int a = 255) => new Vector4(r, g, b, a) / 255;
}
