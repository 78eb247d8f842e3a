namespace Loc.Core.GridWorks;

/// <summary>Where a cell lies on the fall paths: which path, and which stop of it, counted from the bottom.</summary>
public readonly record struct GridNavigationPosition(int Component, int Index);
