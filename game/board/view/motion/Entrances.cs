namespace Loc.View;

/// <summary>The gates through which new pieces come: they appear from under the board's line, and what has not passed it is not seen.</summary>
public sealed class Entrances : LocContext
{
    const float HalfLine = 9;

    readonly Dictionary<(Point Cell, Point Way), Mask> gates = [];

    /// <param name="way">The step by which a piece enters the cell.</param>
    public Mask Into(Point cell, Point way)
    {
        if (gates.TryGetValue((cell, way), out var known)) return known;
        var gate = new SceneObject("Entrance", Loc.View.ElementsPool.Container);
        // From the line one cell into the board, and wide enough for a piece that leans.
        gate.Lay().Size = new(2 * LocConfig.CellSize);
        gate.Position = cell.ToVector() + way.ToVector() / 2 + way * HalfLine;
        return gates[(cell, way)] = gate.Add<Mask>();
    }
}
