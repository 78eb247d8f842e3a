namespace Loc.Bot;

/// <summary>
/// Levels without sense or beauty, for finding faults: random mixtures of everything that a description can ask for.
/// One number always gives the same level.
/// </summary>
public sealed class RandomLevel
{
    static readonly PieceKind[] placed = [.. PieceTable.All.Where(static kind => !kind.IsPlacedByGame && kind.Type != ElementType.Simple)];

    static readonly ElementType[] pieces = [.. Types(placed, static kind => kind.Layer == Layer.Match), ElementType.Random];

    static readonly ElementType[] goals = [.. Types(placed, static kind => kind.Goal is GoalUse.Some or GoalUse.All), ElementType.LinearBombs];

    readonly Random random;
    readonly LevelConfigData level = new();
    readonly ElementType[] mixture;
    readonly double strangeness;

    RandomLevel(int number)
    {
        random = new(number);
        mixture = [.. pieces.Where(_ => Chance(.25))];
        strangeness = random.NextDouble() * .3;
    }

    public static LevelConfigData Create(int number) => new RandomLevel(number).Create();

    LevelConfigData Create()
    {
        level.TestRandomMode = true;
        level.GravityDirection = Chance(.7) ? GravityDirection.Down : Any<GravityDirection>();
        level.Colors.Randomize = Chance(.2);
        var colors = random.Next(4, 8);
        for (var i = 0; i < level.Colors.EnabledColors.Length; i++) level.Colors.EnabledColors[i] = i < colors;
        level.Grid.SetSize(random.Next(3, 11), random.Next(3, 11));
        foreach (var cell in level.Grid.Cells) Fill(cell);
        foreach (var spawn in SpawnTypesConfigData.GetDeafultConfigs().Where(spawn => spawn.Type != ElementType.Simple && Chance(.15)))
            level.SpawnTypes.SetSpawnType(new()
            {
                Type = spawn.Type, IsActive = true, Total = random.Next(1, 9),
                MaxOnField = random.Next(4), MinMoves = random.Next(5), MaxMoves = random.Next(20),
            });
        level.Goals.Moves = random.Next(3, 25);
        for (var count = random.Next(1, 4); count > 0; count--) level.Goals.Tasks.Add(Goal(colors));
        return level;
    }

    void Fill(CellConfigData cell)
    {
        if (Chance(strangeness / 2)) cell.Type = Any<CellType>();
        if (cell.Type != CellType.Normal) return;
        cell.Layers[Layer.Match] = mixture.Length > 0
            && Chance(strangeness) ? Piece(mixture[random.Next(mixture.Length)]) : LayerConfigData.GetDefaultCellLayer();
        if (Chance(strangeness / 4)) cell.Layers.Remove(Layer.Match);
        foreach (var kind in placed)
            if (kind.Layer != Layer.Match && Chance(strangeness / 4)) cell.Layers[kind.Layer] = Piece(kind.Type);
    }

    LayerConfigData Piece(ElementType type)
    {
        var piece = new LayerConfigData
        {
            Element = type,
            Hp = random.Next(5),
            Color = (byte)random.Next(7),
            IsRandomColor = Chance(.5),
            Gravity = Any<GravityDirection>(),
            Direction = (Directions)random.Next(4),
            ComplexElementType = type is ElementType.ElementsBasketBlocker or ElementType.BackCollectable
                ? Any<ComplexElementType>()
                : ComplexElementType.NULL,
        };
        if (type == ElementType.Random)
            foreach (var other in mixture.Where(other => other != ElementType.Random)) piece.Probabilities[other] = random.Next(4);
        return piece;
    }

    RemoveTaskConfigData Goal(int colors)
    {
        if (Chance(.6)) return new() { Color = (byte)random.Next(colors), Count = random.Next(1, 30) };
        if (Chance(.1)) return new() { Element = ElementType.RowBomb, AdditionalElement = ElementType.AreaBomb, Count = 1 };
        return new() { Element = goals[random.Next(goals.Length)], Count = random.Next(1, 10), IsStatic = Chance(.3), IsSpawnable = Chance(.2) };
    }

    static IEnumerable<ElementType> Types(PieceKind[] kinds, Func<PieceKind, bool> isWanted) =>
        kinds.Where(isWanted).Select(static kind => kind.Type);

    bool Chance(double share) => random.NextDouble() < share;

    T Any<T>() where T : struct, Enum => Enum.GetValues<T>()[random.Next(Enum.GetValues<T>().Length)];
}
