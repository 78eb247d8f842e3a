using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>An element that stands on the board when the level begins.</summary>
public sealed class LayerConfigData : IComparableData, IEquatable<LayerConfigData>
{
    [Spare] public event Action? ChangeProbabilitiesEvent;

    [JsonPropertyName("E")]
    public ElementType Element { get; set; }

    [JsonPropertyName("HP")]
    public int Hp { get; set; }

    [JsonPropertyName("C")]
    public byte Color { get; set; }

    /// <summary>The colour is drawn when the level is built.</summary>
    [JsonPropertyName("RC")]
    public bool IsRandomColor { get; set; }

    /// <summary>Where a gravitation element lets pieces fall to.</summary>
    public GravityDirection Gravity { get; set; }

    [JsonPropertyName("D")]
    public Directions Direction { get; set; }

    [JsonPropertyName("CET")]
    public ComplexElementType ComplexElementType { get; set; }

    /// <summary>The weights of the kinds that a random element may become.</summary>
    [JsonPropertyName("P")]
    public Dictionary<ElementType, int> Probabilities { get; set => field = value ?? []; } = [];

    /// <summary>The element covers several cells.</summary>
    public bool IsComplexElement => ComplexElementType != ComplexElementType.NULL;

    public static LayerConfigData GetDefaultCellLayer() => new() { Element = ElementType.Simple, IsRandomColor = true };

    public LayerConfigData Copy() => new()
    {
        Element = Element,
        Hp = Hp,
        Color = Color,
        IsRandomColor = IsRandomColor,
        Gravity = Gravity,
        Direction = Direction,
        ComplexElementType = ComplexElementType,
        Probabilities = new(Probabilities),
    };

    public bool HasColor() => Element == ElementType.Simple || PieceTable.Of(Element) is BombKind { IsColored: true };

    [Spare] public void SetProbabilities(Dictionary<ElementType, int> probabilities)
    {
        Probabilities = probabilities;
        ChangeProbabilitiesEvent.SafeInvoke();
    }

    public bool Equals(LayerConfigData? other) => other != null
        && (Element, Hp, Color, IsRandomColor) == (other.Element, other.Hp, other.Color, other.IsRandomColor);

    public bool IsEqualTo(object? other) => other is LayerConfigData data && Equals(data) && (Gravity, Direction) == (data.Gravity, data.Direction);

    public override bool Equals(object? other) => Equals(other as LayerConfigData);

    public override int GetHashCode() => HashCode.Combine(Element, Hp, Color, IsRandomColor);
}
