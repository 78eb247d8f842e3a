namespace Loc.Core.GridWorks.Enumerables;

/// <summary>All stops of the fall paths, path by path from the bottom up, as points on one layer.</summary>
public readonly struct GridEnumerable(GridNavigation navigation, Layer layer)
{
    public GridEnumerator GetEnumerator() => new(navigation, layer);
}
