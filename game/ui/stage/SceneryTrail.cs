using System.Globalization;

namespace Core.UI;

/// <summary>Dots that something flying leaves behind: so many, one every so many seconds.</summary>
sealed record SceneryTrail(string Source, int Count, float Every)
{
    /// <summary>How much lower than the flying thing the dots hang, and how much of a new one is seen.</summary>
    public const float Lower = 6, Strength = .8f;

    public Picture Picture => field ??= Host.One<Content>().Picture(Source);

    public static SceneryTrail Read(string words)
    {
        var parts = words.Split(' ');
        return new(parts[0], int.Parse(parts[1], CultureInfo.InvariantCulture), float.Parse(parts[2], CultureInfo.InvariantCulture));
    }
}
