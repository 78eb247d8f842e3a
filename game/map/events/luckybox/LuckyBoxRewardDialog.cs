/// <summary>Hands out what was won in the Lucky Box, and goes by itself. A prize is the player's even when the dialog is cut short.</summary>
public sealed class LuckyBoxRewardDialog : DataContextDialog<LuckyBoxReward>
{
    const float CounterSeconds = .5f, PauseBeforeDiamonds = 1, PauseAfterDiamond = .2f;
    const float PanelRises = 1, FadeSeconds = 1, FlightSpeed = 1200, PanelStays = .8f, PanelSinks = .5f;

    [Bind] readonly LuckyBoxContainer container = null!;
    [Bind] readonly BoosterPanel boosterPanelRect = null!;
    [Bind] readonly ClipPlayer vfxAnimation = null!;
    [Bind] readonly List<Group> canvasGroups = null!;

    bool isOwed;

    /// <summary>The prize of the free first game; to be set before the dialog is initialized.</summary>
    public bool isTutorial { get; set; }

    public override CoinsPanelViewData? CoinsPanel => new(dontShow: true);

    protected override void OnCreated() => boosterPanelRect.Fill<LuckyBoxBoosterItem>();

    protected override void OnInitialize()
    {
        isOwed = true;
        container.Init(ContextData);
        container.PlayIdlePreGame();
        vfxAnimation.Play(ContextData.IsJackpot ? LuckyBoxMotions.JackpotRays : LuckyBoxMotions.Rays);
        App.Media.Sfx.PlaySound(App.Media.Config.LuckyBoxSounds.RewardCollect);
        Run(ContextData.boosterType is { } booster ? GiveBooster(booster) : GiveDiamonds());
    }

    protected override void OnDestroyed() => Claim();

    IEnumerator<Wait> GiveDiamonds()
    {
        var counter = UIManager.GetPermanentView<CoinsPanelView>()!;
        counter.AddButtonActive = false;
        UIManager.ShowPermanentView<AnimateTransition>(counter, CounterSeconds);
        yield return Wait.RealSeconds(PauseBeforeDiamonds);
        var (start, end) = (container.Prize.WorldPosition, counter.CoinIcon.WorldPosition);
        DiamondsAddAnimation.CreateWithGlow(Object, container.Prize, BoosterPanel.Bow(start, end), container.HidePrize, (isFirst, isLast) =>
        {
            counter.Greet(isFirst, isLast);
            if (isFirst) Claim();
            if (isLast) DelayedCalls.AddDelayedAction(Close, PauseAfterDiamond);
        });
    }

    IEnumerator<Wait> GiveBooster(BoosterType booster)
    {
        boosterPanelRect.Rise(PanelRises);
        yield return Wait.RealSeconds(PanelRises);
        foreach (var group in canvasGroups) group.FadeTo(0, FadeSeconds).InRealTime();
        var hasLanded = false;
        boosterPanelRect.Take(container.Prize, booster, FlightSpeed, () => hasLanded = true);
        container.HidePrize();
        yield return Wait.Until(() => hasLanded);
        Claim();
        yield return Wait.RealSeconds(PanelStays);
        boosterPanelRect.Sink(PanelSinks);
        yield return Wait.RealSeconds(PanelSinks);
        Close();
    }

    void Claim()
    {
        if (!isOwed) return;
        isOwed = false;
        App.LuckyBoxManager.ClaimReward(ContextData, isTutorial);
    }
}
