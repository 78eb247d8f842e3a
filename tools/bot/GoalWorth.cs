namespace Loc.Bot;

/// <summary>What it is worth to hit a piece, for the goals that are still open: 1 is a whole goal.</summary>
sealed class GoalWorth : LocContext
{
    /// <summary>Clearing the way is worth something in any level.</summary>
    const float Obstacle = .01f;

    readonly float[] colors = new float[ColorsConfigData.Count];
    readonly Dictionary<ElementType, float> kinds = [];
    readonly List<(GridNavigationPosition Place, float Worth)> treasures = [];
    readonly List<SwipeBombsGoal> pairs = [];

    public float this[ElementType type] => kinds.GetValueOrDefault(type);

    public void Read()
    {
        Array.Clear(colors);
        kinds.Clear();
        pairs.Clear();
        foreach (var goal in Loc.Model.Goals.Goals)
        {
            if (goal.Current >= goal.Total) continue;
            var share = 1f / goal.Total;
            if (goal is RemoveSimpleGoal simple) colors[simple.Color] += share;
            if (goal is SwipeBombsGoal pair) pairs.Add(pair);
            Add(LocGoalsList.GetGoalType(goal), share);
        }
        FindTreasures();
    }

    /// <summary>A new bomb helps a goal that asks for bombs, or for two that are to be swapped.</summary>
    public float Make(ElementType bomb) =>
        this[bomb] + (pairs.Exists(pair => IsLike(bomb, pair.Type1) || IsLike(bomb, pair.Type2)) ? .2f : 0);

    /// <summary>What the swap itself brings, apart from all that it hits.</summary>
    public float Swap(ElementType first, ElementType second)
    {
        var worth = 0f;
        foreach (var pair in pairs)
            if (IsLike(first, pair.Type1) && IsLike(second, pair.Type2) || IsLike(first, pair.Type2) && IsLike(second, pair.Type1))
                worth += 1f / pair.Total;
        return worth;
    }

    /// <summary>A direct hit on a cell, as a match or a bomb gives it.</summary>
    /// <param name="piece">Stands there when the hit comes.</param>
    public float Hit(Point cell, Element? piece)
    {
        var worth = Fall(cell);
        if (Loc.Grid[cell.ToLayer(Layer.Blocker)] is { } chain) return worth + Piece(chain) + Under(cell) / 2;
        if (piece != null) worth += Piece(piece);
        return piece?.Armor is { BlockHit: true } ? worth : worth + Under(cell);
    }

    /// <summary>What a match beside a cell does to the piece in it.</summary>
    public float Wave(Point cell, Point from)
    {
        if (Loc.Grid[cell.ToLayer(Layer.Blocker)] != null || Loc.Grid[cell] is not { Colorizer: null } piece) return 0;
        if (piece.Type == ElementType.SideVulnerable && DirectionsConfig.GetDirection(piece.Directioner!.Direction) != cell - from) return 0;
        return Piece(piece);
    }

    float Piece(Element piece)
    {
        var armor = piece.Armor is SubordinateArmor { CoordinatorArmor: { } whole } ? whole : piece.Armor;
        if (armor is null or TriggerArmor { IsTriggered: true }) return 0;
        var type = armor.Element.Type;
        var worth = this[type] / Math.Max(armor.InitialHp, 1);
        if (piece.Colorizer is { } colorizer) return worth + colors[colorizer.Color];
        return ElementTypeMap.IsDropDown(type) ? 0 : worth + Obstacle;
    }

    /// <summary>Honey counts for itself and for what it hides.</summary>
    float Under(Point cell)
    {
        if (Loc.Grid[cell.ToLayer(Layer.Back)] is not { Type: ElementType.Jelly } jelly) return 0;
        var worth = this[ElementType.Jelly];
        if (Loc.Grid[cell.ToLayer(Layer.SecondBack)] != null) worth += this[ElementType.BackCollectable] / 2;
        return worth / Math.Max(jelly.Armor!.InitialHp, 1);
    }

    /// <summary>Each piece that goes from under a treasure brings it nearer to its basket.</summary>
    float Fall(Point cell)
    {
        var worth = 0f;
        if (treasures.Count > 0 && Loc.GridNavigation.GetNaviPosition(cell) is { } place)
            foreach (var treasure in treasures)
                if (treasure.Place.Component == place.Component && treasure.Place.Index > place.Index) worth += treasure.Worth / treasure.Place.Index;
        return worth;
    }

    static bool IsLike(ElementType type, ElementType wanted) =>
        type == wanted || DirectedBomb.IsDirectedType(type) && DirectedBomb.IsDirectedType(wanted);

    void FindTreasures()
    {
        treasures.Clear();
        if (this[ElementType.DropDown] is not (> 0 and var worth)) return;
        foreach (var treasure in Loc.Grid.GetAllElementsOfType(ElementType.DropDown))
            if (Loc.GridNavigation.GetNaviPosition(treasure.Point) is { } place) treasures.Add((place, worth));
    }

    void Add(ElementType type, float share)
    {
        if (type == ElementType.LinearBombs)
        {
            Add(ElementType.RowBomb, share);
            Add(ElementType.ColumnBomb, share);
        }
        else kinds[type] = this[type] + share;
    }
}
