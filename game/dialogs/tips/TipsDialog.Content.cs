/// <content>What the tip says, and where.</content>
public sealed partial class TipsDialog
{
    const float BASE_TEXT_HEIGHT = 280, BASE_SCREEN_HEIGHT = 2048, BASE_FONT_SIZE = 72, SlenderFontSize = 92, SlenderShape = 1.65f;
    const float TapTextHeight = 250;

    [Bind] readonly SceneObject textContainer = null!;
    [Bind] readonly Label tipsText = null!;
    [Bind("tipsText")] readonly TextTranslator tipTextTranslator = null!;

    float BannerHeight => App.Models.User.IsPaidUser ? 0 : this.BannerAdHeight();

    /// <summary>A tip that asks for nothing on the board, and for no booster, explains the goals.</summary>
    bool IsAboutGoals => ContextData.AblePoints.Count == 0 && tipBooster == null;

    List<Vector2> GoalPlaces()
    {
        var places = new List<Vector2>();
        for (var i = 0; i < level.Model.Goals.Goals.Count; i++)
            if (Screen?.GetGoalPosition(i) is { } place) places.Add(place);
        return places;
    }

    void ShowButtons()
    {
        var offsets = Screen?.ScreenOffsets ?? default;
        var bottom = offsets.Y + BannerHeight;
        skipButton.Object.IsOn = ContextData.SkipPos != null;
        skipPlace.Place(ContextData.SkipPos ?? "", offsets.X, bottom);
        tapToContinueButton.Object.IsOn = ContextData.EnableTapping;
        tapToContText.SetBottomOffset(bottom + ContextData.TapOffset + TapTextHeight);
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
        var size = Object.Lay().Size;
        var height = BASE_TEXT_HEIGHT * MathF.Sqrt(size.Y / BASE_SCREEN_HEIGHT);
        textContainer.Lay().SetHeight(height);
        textContainer.Lay().AnchoredPosition = new(0, TextPlace(height));
        tipsText.Style = tipsText.Style with { Size = size.Y / size.X > SlenderShape ? SlenderFontSize : BASE_FONT_SIZE };
        tipTextTranslator.LanguageFieldKey = ContextData.TipText;
        tipTextTranslator.Translate();
    }

    /// <summary>The box stands on the middle of a row of the board, or hangs from it.</summary>
    float TextPlace(float height)
    {
        if (!ContextData.UseGrid) return level.View.GridPositioner.GetScale() * BannerHeight + ContextData.PosYOffest;
        var row = Object.ToLocal(level.Grid.GetElemSuperGlobalRect(new(0, ContextData.GridYPos)).Position).Y;
        return ContextData.GridTopAlign ? row - height / 2 : row + height / 2;
    }
}
