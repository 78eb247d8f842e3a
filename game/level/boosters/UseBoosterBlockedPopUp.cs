/// <summary>A bubble over a locked booster that says when it opens, and goes by itself. Only one is open at a time.</summary>
public sealed class UseBoosterBlockedPopUp : Component
{
    const string IN_ANIMATION_NAME = "BoostersInfoPopUpIn", OUT_ANIMATION_NAME = "BoostersInfoPopUpOut";
    const float SHOW_DURATION = 1.5f, InSeconds = .25f, OutSeconds = .15f;

    [Bind] readonly ClipPlayer animationComponent = null!;
    [Bind] readonly Button closeButton = null!;
    [Bind] readonly TextTranslator textTranslator = null!;

    Routine? hideLater;
    bool isShowed;

    static Notice Shown => Host.One<Notice>();

    public void SetText(LocalizationFieldKey key, params object[] args) => textTranslator.Show(key, args);

    public void Show()
    {
        closeButton.IsInteractable = isShowed = true;
        animationComponent.Play(IN_ANIMATION_NAME);
        Shown.OnPopUpShowed?.Invoke(this);
        hideLater?.Stop();
        hideLater = Run(HideLater());
    }

    public void Hide()
    {
        hideLater?.Stop();
        if (!isShowed) return;
        closeButton.IsInteractable = isShowed = false;
        animationComponent.Play(OUT_ANIMATION_NAME);
    }

    protected override void OnCreated()
    {
        animationComponent.Add(new(IN_ANIMATION_NAME, InSeconds, static bubble => time => bubble.Scale = new(Ease.OutBack(time / InSeconds))));
        animationComponent.Add(new(OUT_ANIMATION_NAME, OutSeconds, static bubble => time => bubble.Scale = new(1 - time / OutSeconds)));
        animationComponent.Sample(OUT_ANIMATION_NAME, OutSeconds);
        closeButton.IsInteractable = false;
        closeButton.Clicked += Hide;
    }

    protected override void OnEnabled() => Shown.OnPopUpShowed += OnPopUpShowed;

    protected override void OnDisabled() => Shown.OnPopUpShowed -= OnPopUpShowed;

    void OnPopUpShowed(UseBoosterBlockedPopUp other)
    {
        if (other != this) Hide();
    }

    IEnumerator<Wait> HideLater()
    {
        yield return Wait.Seconds(SHOW_DURATION);
        Hide();
    }

    sealed class Notice
    {
        public Action<UseBoosterBlockedPopUp>? OnPopUpShowed;
    }
}
