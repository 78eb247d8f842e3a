namespace Loc.Core.History;

/// <summary>An element as it stood when the board was recorded.</summary>
public readonly record struct HistoryElement(ElementType Type, Point Point, int MaxHp, int Hp, int Color)
{
    public Directions Direction { get; init; }
    public ComplexElementType Size { get; init; }

    /// <summary>A light that was on.</summary>
    public bool IsLit { get; init; }
}
