namespace Loc.Models.Config;

/// <summary>A decoration on a layer of a cell.</summary>
public sealed class DecorConfigData : IComparableData, IEquatable<DecorConfigData>
{
    public ElementType Element { get; set; }

    public bool Equals(DecorConfigData? other) => other?.Element == Element;

    public bool IsEqualTo(object? other) => Equals(other as DecorConfigData);

    public override bool Equals(object? other) => IsEqualTo(other);

    public override int GetHashCode() => (int)Element;
}
