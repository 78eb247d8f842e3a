/// <summary>Shows how the gift of the day comes to the player: diamonds at the counter above, a booster on the panel below.</summary>
public sealed class DailyBonusBoosterAnimation : Component
{
    const float CoinsSeconds = 1, PanelSeconds = .3f, StaySeconds = 1.2f, FlightSpeed = 1000;

    [Bind] readonly BoosterPanel boostersPanel = null!;

    public IEnumerator<Wait> ShowCoins(SceneObject coinsImage, Action give)
    {
        UIManager.GetPermanentView<CoinsPanelView>()?.Fetch(coinsImage);
        give();
        yield return Wait.RealSeconds(CoinsSeconds);
    }

    /// <summary>Ends when the booster has landed; the panel stays for a moment longer.</summary>
    public IEnumerator<Wait> ShowBooster(SceneObject boosterImage, BoosterType boosterType, Action give)
    {
        boostersPanel.Rise(PanelSeconds);
        yield return Wait.RealSeconds(PanelSeconds);
        var hasLanded = false;
        boostersPanel.Take(boosterImage, boosterType, FlightSpeed, () => hasLanded = true);
        yield return Wait.Until(() => hasLanded);
        give();
        DelayedCalls.AddDelayedAction(SinkPanel, StaySeconds);
    }

    protected override void OnCreated() => boostersPanel.Fill<SDBBoosterItem>();

    void SinkPanel() => boostersPanel.Sink(PanelSeconds);
}
