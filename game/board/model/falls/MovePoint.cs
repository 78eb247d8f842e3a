namespace Loc.Core.GridWorks;

/// <summary>A cell on a piece's way, the tick at which the piece is there, and how much it is stretched on its way there.</summary>
public readonly record struct MovePoint(Point Position, int Tick, Vector2 ScaleMult)
{
    public MovePoint(Point position, int tick) : this(position, tick, Vector2.One) { }

    public override string ToString() => $"{Position} t:{Tick}";
}
