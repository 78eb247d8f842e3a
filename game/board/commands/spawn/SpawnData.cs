namespace Loc.Commands;

/// <summary>A piece that is to appear in a cell, and the pictures of the matched pieces that fly there to become it.</summary>
public readonly record struct SpawnData(ElementType Type, Point Point, int Color, List<BaseAnimationMover>? Movers = null);
