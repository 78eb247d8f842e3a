namespace Loc.Core.GridWorks.Testing;

/// <summary>Tests a cell of the board. After the first no the board is not looked at any more.</summary>
public sealed class GridCellTest : BaseCellTest
{
    public GridCellTest() { }

    public GridCellTest(Point point) : base(point) => Add(Loc.Grid.Exist(point));

    public override T? Init<T>(Point point) where T : class
    {
        base.Init<T>(point);
        Add(Loc.Grid.Exist(point));
        return this as T;
    }

    public GridCellTest NotNull() => Ask(Element != null);

    /// <summary>Nothing stands on the blocker layer.</summary>
    public GridCellTest NotLocked() => Ask(On(Layer.Blocker) == null);

    public GridCellTest NotTypeOf<T>() where T : Element => Ask(Element is not T);

    /// <summary>No element of this class stands on the cell's fore layer.</summary>
    public GridCellTest NotBesideOf<T>() where T : Element => Ask(On(Layer.Fore) is not T);

    /// <summary>Neither the element nor what stands before it is a hole.</summary>
    public GridCellTest Visible() => Ask(Element is not { Type: ElementType.Empty } && On(Layer.Fore) is not { Type: ElementType.Empty });

    public GridCellTest Colorfull() => Ask(Element?.Colorizer != null);

    Element? Element => On(Point.Layer);

    /// <summary>Null as soon as the test has failed, since the cell may lie off the board.</summary>
    Element? On(Layer layer) => Test() ? Loc.Grid[Point.ToLayer(layer)] : null;

    GridCellTest Ask(bool condition)
    {
        Add(condition);
        return this;
    }
}
