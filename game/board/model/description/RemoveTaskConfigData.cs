using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>One goal of a level.</summary>
public sealed class RemoveTaskConfigData : IEquatable<RemoveTaskConfigData>
{
    [Spare] public event Action? ChangeEvent;

    /// <summary>The kind to remove; for simple pieces the colour counts too.</summary>
    [JsonPropertyName("E")]
    public ElementType Element { get; set; } = ElementType.Simple;

    /// <summary>When set, the goal is to swap a bomb of the first kind with one of this kind.</summary>
    [JsonPropertyName("AE")]
    public ElementType AdditionalElement { get; set; }

    [JsonPropertyName("C")]
    public byte Color { get; set; }

    [JsonPropertyName("CNT")]
    public int Count { get; set; } = 1;

    /// <summary>The level asks for all that stand on the board when it begins.</summary>
    [JsonPropertyName("IST")]
    public bool IsStatic { get; set; }

    /// <summary>The level asks for all that stand on the board and all that may still spawn.</summary>
    [JsonPropertyName("ISP")]
    public bool IsSpawnable { get; set; }

    public bool HasAdditional() => AdditionalElement != ElementType.Empty;

    [Spare] public void SetElement(ElementType type)
    {
        if (type == ElementType.Simple) AdditionalElement = ElementType.Empty;
        else Color = 0;
        Element = type;
        ChangeEvent.SafeInvoke();
    }

    [Spare] public void SetAdditionalElement(ElementType type)
    {
        AdditionalElement = type;
        ChangeEvent.SafeInvoke();
    }

    [Spare] public void SetCount(int count)
    {
        Count = count;
        ChangeEvent.SafeInvoke();
    }

    [Spare] public void SetColor(byte color)
    {
        Color = color;
        ChangeEvent.SafeInvoke();
    }

    public bool Equals(RemoveTaskConfigData? other) => other != null && Element == other.Element
        && (Element == ElementType.Simple ? Color == other.Color : AdditionalElement == other.AdditionalElement);

    public override bool Equals(object? other) => Equals(other as RemoveTaskConfigData);

    public override int GetHashCode() => (int)Element;
}
