/// <summary>A break in the level, which stands still meanwhile: play on, switch the hints, or leave.</summary>
public sealed class PauseDialog : DataContextDialog<LocationScreen>
{
    const float InSeconds = .5f, OutSeconds = .25f;

    /// <summary>Where Bizzle waits above, where he stays, and where he goes.</summary>
    static readonly Vector2 Above = new(100, 500), Place = new(100, -100), Away = new(100, 400);

    [Bind] readonly Button playButton = null!, quitButton = null!, hintButton = null!, closeButton = null!;
    [Bind] readonly TextTranslator hintText = null!;
    [Bind] readonly Area rectCrossPromo = null!;
    [Bind] readonly PromoImageShower promoShower = null!;

    static Location Level => App.Location!;
    static HintController Hints => Level.Flow.Hint;

    protected override void OnCreated()
    {
        AddController(playButton, ResumePlay);
        AddController(closeButton, ResumePlay);
        AddController(hintButton, OnHintClicked);
        AddController(quitButton, OnExitClicked);
    }

    protected override void OnStart() => ShowHintState();

    protected override void OnInitialize()
    {
        ContextData.ShowOverlay();
        Level.Pause();
    }

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        rectCrossPromo.AnchoredPosition = Above;
        promoShower.UpdateGamePromo();
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        rectCrossPromo.MoveAnchoredTo(Place, InSeconds).Eased(Ease.OutBack).InRealTime();
    }

    protected override void OnHideBegin()
    {
        base.OnHideBegin();
        ContextData.HideOverlay();
        rectCrossPromo.MoveAnchoredTo(Away, OutSeconds).Eased(Ease.OutBack).InRealTime();
    }

    /// <summary>The level runs again before it is left, so that its end can be played. The screen may have taken it along.</summary>
    protected override void OnHideEnd()
    {
        App.Location?.Resume();
        base.OnHideEnd();
    }

    protected override void OnBackButton() => ResumePlay();

    void ResumePlay() => CloseAnd(static () => App.Location?.Flow.Hint.TryHint());

    void OnExitClicked() => CloseAnd(static () => App.Location?.Lose(true));

    void OnHintClicked()
    {
        Hints.SetHintEnabled(!Hints.GetHintEnabled());
        ShowHintState();
    }

    void ShowHintState()
    {
        var isOn = Hints.GetHintEnabled();
        hintText.Show(isOn ? LocalizationFieldKey.sec : LocalizationFieldKey.off);
        if (isOn && hintText.Object.Get<Label>() is { } label) label.Text = $"{App.SaveData.HintTime.Value:##} {label.Text}";
    }
}
