using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>How one element kind may spawn; a limit of 0 is none.</summary>
public sealed class TypeConfigData
{
    [JsonPropertyName("T")]
    public ElementType Type { get; set; }

    [JsonPropertyName("TL")]
    public int Total { get; set; }

    [JsonPropertyName("MXF")]
    public int MaxOnField { get; set; }

    [JsonPropertyName("MXM")]
    public int MaxMoves { get; set; }

    [JsonPropertyName("MNM")]
    public int MinMoves { get; set; }

    [JsonPropertyName("A")]
    public bool IsActive { get; set; }
}
