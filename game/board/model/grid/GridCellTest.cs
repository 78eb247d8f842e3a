namespace Loc.Core.GridWorks.Testing;

/// <summary>
/// Questions about one cell, asked one after another; the test passes when all answers are yes. After the first no the board is not looked at any
/// more.
/// </summary>
public sealed class GridCellTest : LocContext
{
    readonly Point point;
    bool passes;

    public GridCellTest(Point point) => (this.point, passes) = (point, Loc.Grid.Exist(point));

    public bool Test() => passes;

    public GridCellTest NotNull() => Ask(On(point.Layer) != null);

    /// <summary>Nothing stands on the blocker layer.</summary>
    public GridCellTest NotLocked() => Ask(On(Layer.Blocker) == null);

    [Spare] public GridCellTest NotTypeOf<T>() where T : Element => Ask(On(point.Layer) is not T);

    /// <summary>No element of this class stands on the cell's fore layer.</summary>
    public GridCellTest NotBesideOf<T>() where T : Element => Ask(On(Layer.Fore) is not T);

    /// <summary>Neither the element nor what stands before it is a hole.</summary>
    [Spare]
    public GridCellTest Visible() => Ask(On(point.Layer) is not { Type: ElementType.Empty } && On(Layer.Fore) is not { Type: ElementType.Empty });

    [Spare] public GridCellTest Colorfull() => Ask(On(point.Layer)?.Colorizer != null);

    /// <summary>Null as soon as the test has failed, since the cell may lie off the board.</summary>
    Element? On(Layer layer) => passes ? Loc.Grid[point.ToLayer(layer)] : null;

    GridCellTest Ask(bool condition)
    {
        passes &= condition;
        return this;
    }
}
