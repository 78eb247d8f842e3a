namespace Loc.View.Elements;

/// <summary>
/// All kinds of pieces, one row each: the class that makes it, its pictures, effects, sound and points, and what the rules may do with it.
/// What a row doesn't say is as usual in its family, and what a family can't know doesn't compile when it is missing.
/// </summary>
public static class PieceTable
{
    static readonly ElementsSounds sounds = new();

    /// <summary>In the order in which designers choose from them. Each family tells what its pictures stand for.</summary>
    public static IReadOnlyList<PieceKind> All { get; } =
    [
        // Sweets, and what players make of them.
        new SweetKind(ElementType.Simple, New<Simple>, "pieces/piece-#", "specials/random-simple")
        {
            HitScore = 50, GivesWay = true, CanBeOvergrown = true, CanFlyToGoal = true,
        },
        new BombKind(ElementType.RowBomb, New<RowBomb>, 300, "pieces/piece-#-row", "specials/any-row", "specials/random-row"),
        new BombKind(ElementType.ColumnBomb, New<ColumnBomb>, 300, "pieces/piece-#-column", "specials/any-column", "specials/random-column"),
        new BombKind(ElementType.AreaBomb, New<AreaBomb>, 300, "pieces/piece-#-area", "specials/any-area", "specials/random-area"),
        new BombKind(ElementType.FlyBomb, New<FlyBomb>, 250, "pieces/piece-#-fly", "specials/any-fly", "specials/random-fly")
        {
            Idle = [new("idle-hover", 108)],
        },
        new BombKind(ElementType.ColorBomb, New<ColorBomb>, 500, "pieces/colour-bomb"),
        new BombKind(ElementType.SuperBomb, New<SuperBomb>, 0, "specials/super-bomb") { GivesWay = false, IsTarget = false },
        new SweetKind(ElementType.SpinShooter, New<SpinShooterElement>, "specials/shooter-#", "specials/random-shooter")
        {
            Idle = [new("idle-simmer", 90)], Sound = sounds.SpinShooterExplosion,
            DestroyScore = 100, Goal = GoalUse.Some, GoalPicture = "specials/any-shooter",
        },
        new GroundKind(ElementType.Form, New<Form>, Layer.Match, PieceKind.InColors("specials/form-#"))
        {
            IsColored = true, RandomPicture = "specials/random-form", HitScore = 200,
        },

        // What stands in their way.
        new BlockerKind(ElementType.SimpleBlocker, New<SimpleBlocker>, "blockers/crust-1", "blockers/crust-2", "blockers/crust-3")
        {
            HitPictures = ["blockers/crust-1-hit", "blockers/crust-2-hit"],
            Hits = [new("crust-crumble", 30), new("crust-hit", 20)], FallsApart = true, Sound = sounds.SimpleBlockerCrash,
            HitScore = 75, MatchScore = [300, 250, 200, 150, 100], GivesWay = true, IsTarget = true,
        },
        new BlockerKind(ElementType.MovableBlocker, New<MovebleBlocker>, "blockers/movable-1", "blockers/movable-2")
        {
            HitPictures = ["blockers/movable-1-hit"],
            Hits = [new("nut-crack", 27)], Sound = sounds.MovableBlockerCrash,
            HitScore = 100, MatchScore = [200], Falls = true, IsTarget = true,
        },
        new BlockerKind(ElementType.WakeUpBlocker, New<WakeUpBlocker>, "blockers/wakeup-1", "blockers/wakeup-2", "blockers/wakeup-3")
        {
            Idle = [new("idle-awake", 120), new("idle-asleep", 150)],
            Hits = [new("wake-up", 28), new("leaf-rustle", 26)], Sound = sounds.WakeUpBlockerHit,
            HitScore = 150, MatchScore = [300], CanFlyToGoal = true,
        },
        new BlockerKind(ElementType.SideVulnerable, New<SideVulnerable>, "blockers/side-1", "blockers/side-2", "blockers/side-3")
        {
            Idle = [new("idle-crawl", 130)],
            Hits = [new("snail-hit", 24)], Sound = sounds.SideVulnerableHit,
            HitScore = 150, MatchScore = [300],
        },
        new BlockerKind(ElementType.SpreadingBlocker, New<SpreadingBlocker>, "blockers/spreading")
        {
            Growth = new("bramble-grow", 25),
            Hits = [new("bramble-burst", 28)], FallsApart = true, Sound = sounds.SpreadingBlockerCrash,
            HitScore = 0, MatchScore = [0],
        },
        new BlockerKind(ElementType.AlternativeSpreadingBlocker, New<AlternativeSpreadingBlocker>, "blockers/spreading-alt")
        {
            Growth = new("mushroom-grow", 25),
            Hits = [new("mushroom-burst", 30)], FallsApart = true, Sound = sounds.AlternativeSpreadingBlockerCrash,
            HitScore = 0, MatchScore = [0],
        },
        new BlockerKind(ElementType.GainerBlocker, New<GainerBlocker>, PieceKind.Each("blockers/gainer-#", 1, 6))
        {
            Growth = new("candle-grow", 25),
            Hits = [new("candle-hit", 26)], Sound = sounds.GainerBlockerCrash,
            HitScore = 0, MatchScore = [0],
        },
        new BlockerKind(ElementType.ElementsBasketBlocker, New<ElementsBasketBlocker>, "blockers/basket")
        {
            Hits = [new("basket-full", 40)], Sound = null,
            HitScore = 150, MatchScore = [300], IsTarget = true, CanFlyToGoal = true, GoalPicture = "blockers/basket-sweet",
        },
        new BlockerKind(ElementType.Lighter, New<LighterElement>, "blockers/lighter-0", "blockers/lighter-1")
        {
            Hits = [new("lantern-lit", 30)], Sound = sounds.LighterActivation,
            HitScore = 150, MatchScore = [300], Goal = GoalUse.Always, GoalPicture = "blockers/lighter-1",
        },
        new BlockerKind(ElementType.StaticSpinShooter, New<StaticSpinShooterElement>, "specials/static-shooter")
        {
            Hits = [new("shot", 36)], Sound = sounds.StaticSpinShooterHit,
            HitScore = 150, MatchScore = [300], Goal = GoalUse.Never,
        },
        new BlockerKind(ElementType.BlockerLock, New<BlockerLock>, "blockers/lock-1", "blockers/lock-2")
        {
            Layer = Layer.Blocker,
            Hits = [new("lock-burst", 28)], FallsApart = true, Sound = sounds.LockerCrash,
            HitScore = 100, MatchScore = [100], IsTarget = true,
        },
        new BlockerKind(ElementType.Jelly, New<Jelly>, "blockers/jelly-1", "blockers/jelly-2")
        {
            Layer = Layer.Back,
            Hits = [new("jelly-burst", 26)], Sound = sounds.JellyCrash,
            HitScore = 100, MatchScore = [150], GivesWay = true, CanFlyToGoal = true, GoalPicture = "blockers/jelly-goal",
        },

        // What is to be found under them, or brought to a basket.
        new GroundKind(ElementType.BackCollectable, New<BackCollectable>, Layer.SecondBack,
            "blockers/under-1x1", "blockers/under-1x2", "blockers/under-2x2", "blockers/under-2x3") { Goal = GoalUse.Always, CanFlyToGoal = true },
        new TreasureKind(ElementType.DropDown, New<DropDownElement>, "blockers/dropdown", sounds.DropDownCollect) { Goal = GoalUse.Some },
        new TreasureKind(ElementType.DropDownFloated, New<DropDownFloatedElement>, "blockers/dropdown-float", sounds.DropDownCollect),
        new BasketKind(ElementType.DropDownFieldBasket, New<DropDownBasket>, Layer.Back, "blockers/basket-field"),
        new BasketKind(ElementType.DropDownThroughBasket, New<DropDownThroughtBasket>, Layer.Fore, "blockers/basket-through"),
        new BasketKind(ElementType.DropDownColumnBasket, New<DropDownColumnBasket>, Layer.Fore, "blockers/basket-column")
        {
            Idle = [new("idle-rock", 100)],
        },

        // The board itself.
        new GroundKind(ElementType.Gravitation, New<Gravitation>, Layer.Gravity, "blockers/gravity"),
        new GroundKind(ElementType.Empty, New<Empty>, Layer.Fore) { IsPlacedByGame = true },
        new GroundKind(ElementType.Faucet, New<Faucet>, Layer.Back, "blockers/faucet") { IsPlacedByGame = true },
        new GroundKind(ElementType.Pipe, New<Pipe>, Layer.Fore, PieceKind.Each("blockers/pipe-#", 0, 5)) { IsPlacedByGame = true },
        new GroundKind(ElementType.BaseSubordinate, New<BaseSubordinate>, Layer.Match) { IsPlacedByGame = true },
    ];

    static readonly PieceKind?[] byType = ByType();

    /// <summary>Null for what never stands on a board: signs for the editor and for goals, boosters, and what only flies.</summary>
    public static PieceKind? Of(ElementType type) => (uint)type < (uint)byType.Length ? byType[(int)type] : null;

    static Element New<T>() where T : Element, new() => new T();

    static PieceKind?[] ByType()
    {
        var kinds = new PieceKind?[All.Max(static kind => (int)kind.Type) + 1];
        foreach (var kind in All) kinds[(int)kind.Type] = kind;
        return kinds;
    }
}
