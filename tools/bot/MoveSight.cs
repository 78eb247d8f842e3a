namespace Loc.Bot;

/// <summary>
/// Sees what a move would do, as a player does at a glance: the match, what stands beside it, and what bombs take along.
/// What falls in afterwards comes as a surprise.
/// </summary>
public sealed class MoveSight : LocContext
{
    /// <summary>A new bomb helps later on.</summary>
    const float ColorBomb = .15f, AreaBomb = .08f, LineBomb = .06f, FlyBomb = .05f;

    readonly GoalWorth worth = new();
    readonly HashSet<Point> hit = [];
    readonly Queue<(Point Cell, ElementType Bomb)> blasts = [];
    float sum;

    /// <summary>Looks at the board and the goals; all moves are judged by it until the next look.</summary>
    public void Read() => worth.Read();

    public float Judge(HintData move)
    {
        hit.Clear();
        sum = 0;
        var (moved, other) = (move.CorrectElement, move.WrongElement);
        if (move.HintType == HintType.BombBomb) Combine(moved, other);
        else if (move.HintType == HintType.BombSimple) TakeColor(moved.Colorizer ?? other.Colorizer);
        else Match(move);
        return Sum();
    }

    /// <summary>What a booster would do there.</summary>
    public float Judge(BoosterType booster, Point cell)
    {
        hit.Clear();
        sum = 0;
        if (booster == BoosterType.HummerBooster) Take(cell, Loc.Grid[cell]);
        else if (booster == BoosterType.BombBooster) TakeAll(other => Distance(other, cell) <= 1);
        else TakeColor(Loc.Grid[cell]?.Colorizer);
        return Sum();
    }

    /// <summary>With all bombs that were hit.</summary>
    float Sum()
    {
        while (blasts.TryDequeue(out var blast)) Explode(blast.Cell, blast.Bomb);
        return sum;
    }

    void Match(HintData move)
    {
        foreach (var cell in move.HighlightPoints)
        {
            Take(cell, cell == move.WrongElement.Point ? move.CorrectElement : Loc.Grid[cell]);
            foreach (var step in DirectionsConfig.Directions)
                if (Loc.Grid.Exist(cell + step)) sum += worth.Wave(cell + step, cell);
        }
        if (move.HasLine5) sum += ColorBomb + worth.Make(ElementType.ColorBomb);
        else if (move.HasCross) sum += AreaBomb + worth.Make(ElementType.AreaBomb);
        else if (move.HasLine4) sum += LineBomb + worth.Make(ElementType.RowBomb);
        else if (move.HasSquare) sum += FlyBomb + worth.Make(ElementType.FlyBomb);
    }

    void Combine(Element first, Element second)
    {
        sum += worth.Swap(first.Type, second.Type);
        var (place, isLarge) = (second.Point, first.Type == ElementType.AreaBomb || second.Type == ElementType.AreaBomb);
        if (first.Type == ElementType.ColorBomb && second.Type == ElementType.ColorBomb) TakeAll(static _ => true);
        else if (first.Type == ElementType.ColorBomb || second.Type == ElementType.ColorBomb) TakeColor(first.Colorizer ?? second.Colorizer);
        else TakeAll(cell => Distance(cell, place) <= (isLarge ? 2 : 1));
        Explode(place, first.Type);
        Explode(place, second.Type);
    }

    void TakeColor(Colorizer? colorizer) => TakeAll(cell => Loc.Grid[cell]?.Colorizer?.Color == colorizer?.Color);

    void TakeAll(Predicate<Point> isTaken)
    {
        foreach (var cell in Loc.Grid.GetEnumerable(Layer.Match))
            if (isTaken(cell)) Take(cell, Loc.Grid[cell]);
    }

    void Take(Point cell, Element? piece)
    {
        if (!hit.Add(cell)) return;
        sum += worth.Hit(cell, piece);
        if (piece != null && ElementTypeMap.IsBomb(piece.Type) && piece.Armor is { IsLocked: false }) blasts.Enqueue((cell, piece.Type));
    }

    void Explode(Point center, ElementType bomb)
    {
        switch (bomb)
        {
            case ElementType.RowBomb: TakeAll(cell => cell.Y == center.Y); break;
            case ElementType.ColumnBomb: TakeAll(cell => cell.X == center.X); break;
            case ElementType.AreaBomb: TakeAll(cell => Distance(cell, center) <= 1); break;
            case ElementType.FlyBomb: TakeAll(cell => (cell - center).Manhattan <= 1); break;
            case ElementType.SuperBomb: TakeAll(static _ => true); break;
        }
    }

    static int Distance(Point a, Point b) => Math.Max(Math.Abs(a.X - b.X), Math.Abs(a.Y - b.Y));
}
