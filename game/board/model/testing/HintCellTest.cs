namespace Loc.Core.GridWorks.Testing;

/// <summary>Tests whether a cell belongs to the hint that is shown.</summary>
public sealed class HintCellTest(Point point, List<Point> hintPoints) : BaseCellTest(point)
{
    public HintCellTest Exist()
    {
        Add(hintPoints.Contains(Point));
        return this;
    }
}
