namespace Loc.Core.GridWorks;

/// <summary>The cells that one piece passes in one fall, in the order of travel.</summary>
public sealed class MoveWay
{
    readonly List<MovePoint> movePoints = [];

    public int Count => movePoints.Count;

    public MovePoint this[int index] => movePoints[index];

    public void Add(MovePoint point) => movePoints.Add(point);

    public void Add(Point position, int tick) => movePoints.Add(new(position, tick));

    public void Add(MoveWay way) => movePoints.AddRange(way.movePoints);

    [Spare] public void Remove(int index) => movePoints.RemoveAt(index);

    public bool Contains(MovePoint point) => movePoints.Contains(point);

    public override string ToString() => string.Join(", ", movePoints);
}
