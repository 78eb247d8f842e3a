/// <content>What the tip says, and where.</content>
public sealed partial class TipsDialog
{
    /// <summary>What the level's panels take at the top and at the bottom.</summary>
    const float TopPanel = 250, BottomPanel = 216;

    /// <summary>How far the hand that points at a booster reaches above the panel.</summary>
    const float HandHeight = 130;

    /// <summary>So far baskets hang out below the board, in cells.</summary>
    const float BasketDepth = .4f;

    [Bind] readonly SceneObject textContainer = null!;
    [Bind("tipsText")] readonly TextTranslator tipTextTranslator = null!;

    /// <summary>A tip that asks for nothing on the board, and for no booster, explains the goals.</summary>
    bool IsAboutGoals => ContextData.AblePoints.Count == 0 && tipBooster == null;

    /// <summary>The room between the board and the panel above it, or below.</summary>
    (float From, float To) Above => (EdgeOfBoard(Enumerable.Max, 1), Object.Lay().Size.Y / 2 - TopPanel - (Screen?.ScreenOffsets.X ?? 0));
    (float From, float To) Below =>
        (-Object.Lay().Size.Y / 2 + BottomPanel + (Screen?.ScreenOffsets.Y ?? 0) + this.BannerFloor(), EdgeOfBoard(Enumerable.Min, -1) - BasketRoom);

    float CellSize => level.View.GridPositioner.GetScale() * LocConfig.CellSize;
    float BasketRoom => level.Grid.GetAllElementsOfType(ElementType.DropDownColumnBasket).Any() ? BasketDepth * CellSize : 0;

    /// <summary>The text never covers the board: it stands where there is more room beside it.</summary>
    bool IsTextBelow => Below.To - Below.From >= Above.To - Above.From;

    List<Vector2> GoalPlaces()
    {
        var places = new List<Vector2>();
        for (var i = 0; i < level.Model.Goals.Goals.Count; i++)
            if (Screen?.GetGoalPosition(i) is { } place) places.Add(place);
        return places;
    }

    void Arrange()
    {
        arranged = Object.Host.Screen.Size;
        var offsets = Screen?.ScreenOffsets ?? default;
        skipPlace.Place(ContextData.SkipPos ?? "", IsTextBelow, offsets.X, offsets.Y + this.BannerFloor());
        tapToContText.SetBottomOffset(Object.Lay().Size.Y / 2 + Middle(IsTextBelow ? Above : Below));
        textContainer.Lay().AnchoredPosition = new(0, PlaceText());
        handMan.ShowHand(ContextData, Canvas.Order, ButtonPlace);
    }

    void ShowButtons()
    {
        skipButton.Object.IsOn = ContextData.SkipPos != null;
        tapToContinueButton.Object.IsOn = ContextData.EnableTapping;
        if (ContextData.EnableTapping) tapToContText.Show();
    }

    /// <summary>The board hints at the move as well.</summary>
    void ShowHint()
    {
        if (ContextData is not { HintPoints.Count: > 0, MovingPoints: [var from, var to, ..] }) return;
        if (level.Grid[from] is { } piece && level.Grid[to] is { } other)
            level.Flow.Hint.ShowSpecHint(new(other, piece, ContextData.HintPoints, HintType.Manual));
    }

    void ShowText()
    {
        textContainer.IsOn = ContextData.TipText.Length > 0;
        tipTextTranslator.Show(ContextData.TipText);
    }

    /// <summary>
    /// Where the room is too small, the text rather covers a panel than the board. If it is about a booster, it keeps clear of its button, and of the
    /// hand or the character there.
    /// </summary>
    float PlaceText()
    {
        var half = textContainer.Lay().Size.Y * textContainer.Scale.Y / 2;
        if (tipBooster != null) return Math.Max(Middle(Below), Below.From + HandHeight + half);
        return IsTextBelow ? Math.Min(Middle(Below), Below.To - half) : Math.Max(Middle(Above), Above.From + half);
    }

    static float Middle((float From, float To) room) => (room.From + room.To) / 2;

    float EdgeOfBoard(Func<IEnumerable<float>, float> choose, float way)
    {
        var cells = level.View.BackCellsGrid.Cells.Select(cell => Object.ToLocal(level.Grid.GetElemSuperGlobalRect(cell.Point).Position).Y);
        return choose(cells) + way * CellSize / 2;
    }
}
