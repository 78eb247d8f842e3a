namespace Loc.Models.Config;

/// <summary>The particles of the board, and their colour for each colour of the pieces.</summary>
[Spare]
public static class ParticlesConfig
{
    public const string FolderPath = "Animations/Particles/";
    public const string SimpleMatchPath = FolderPath + "SimpleMatchParticle";
    public const string MoveToGoalPath = FolderPath + "MoveToGoalParticle";

    static readonly Vector4[] colors =
    [
        ColorUtils.FromHexRGB(255, 159, 159),
        ColorUtils.FromHexRGB(149, 255, 100),
        ColorUtils.FromHexRGB(255, 220, 128),
        ColorUtils.FromHexRGB(255, 187, 230),
        ColorUtils.FromHexRGB(255, 254, 159),
        ColorUtils.FromHexRGB(77, 201, 255),
        ColorUtils.FromHexRGB(156, 240, 243),
    ];

    /// <summary>Red, green, blue and opacity from 0 to 1; white for a colour that pieces don't have.</summary>
    public static Vector4 GetParticleColor(int color)
    {
        if ((uint)color < (uint)colors.Length) return colors[color];
        Log.Warning($"Color {color} is not valid");
        return Vector4.One;
    }
}
