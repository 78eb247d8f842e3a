namespace Loc.Commands;

/// <summary>A bomb to be put on the board, in the place of a certain piece or of any.</summary>
/// <param name="color">-1 for a colour bomb.</param>
public sealed record BombToAddData(Element? elementToChange, ElementType bombType, int color);
