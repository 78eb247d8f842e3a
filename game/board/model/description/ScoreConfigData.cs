using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>The scores that earn stars.</summary>
public sealed class ScoreConfigData
{
    /// <summary>Earns the first star.</summary>
    [JsonPropertyName("BS")]
    public int BaseScore { get; set; } = 15000;

    /// <summary>How many times the first star's score earns the third.</summary>
    [JsonPropertyName("TSM")]
    public float ThreeStarsMultiplier { get; set; } = 2.5f;

    public int GetTargetScore(int stars) => stars switch
    {
        1 => BaseScore,
        2 => (int)((ThreeStarsMultiplier + 1) * BaseScore * .5f),
        3 => (int)(ThreeStarsMultiplier * BaseScore),
        _ => 0,
    };
}
