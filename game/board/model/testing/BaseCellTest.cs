namespace Loc.Core.GridWorks.Testing;

/// <summary>Questions about one cell, asked one after another; the test passes when all answers are yes. It can be used again for another cell.</summary>
public abstract class BaseCellTest : LocContext
{
    bool passes = true;

    protected Point Point { get; private set; }

    protected BaseCellTest() => Point = new(0, 0, Layer.SecondBack);

    protected BaseCellTest(Point point) => Point = point;

    /// <summary>Begins anew with another cell.</summary>
    public virtual T? Init<T>(Point point) where T : BaseCellTest
    {
        (Point, passes) = (point, true);
        return this as T;
    }

    public bool Test() => passes;

    protected void Add(bool condition) => passes &= condition;
}
