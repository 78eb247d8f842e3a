namespace Loc.View.Elements.Assemblies;

/// <summary>Clears its column.</summary>
public sealed class ColumnBomb() : DirectedBomb(new(0, 1));
