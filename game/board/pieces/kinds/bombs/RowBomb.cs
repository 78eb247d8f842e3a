namespace Loc.View.Elements.Assemblies;

/// <summary>Clears its row.</summary>
public sealed class RowBomb() : DirectedBomb(new(1, 0));
