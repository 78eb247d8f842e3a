/// <summary>Notices take the place of adverts, so that their makers can choose how each ends.</summary>
sealed class FakeAds : AdsService
{
    public override bool IsSupported => true;
    public override bool NeedsNetwork => false;
    public override bool IsRewardedAdReady => true;
    public override bool HasInterstitials => true;

    public override bool HasBanner => true;

    public override void LoadBanner(Action<bool> loaded) => loaded(true);

    public override void ShowBanner() =>
        UIManager.ShowPermanentView<AlphaTransition>(UIManager.GetPermanentView<AdsEditorView>() ?? UIManager.CreatePermanentView<AdsEditorView>(),
            UIManager.DIALOG_SHOW_DURATION);

    public override void HideBanner() => UIManager.HidePermanentView<AdsEditorView, AlphaTransition>(UIManager.DIALOG_SHOW_DURATION);

    public override void ShowRewardedAd(AdRequest request)
    {
        if (!request.Begin()) return;
        Open(new NativeInfoDialogData("Fake Rewarded ad", "Fake Rewarded Ad is showing.")
            .AddButton("Reward Granted", () => request.End(AdOutcome.Granted), true)
            .AddButton("User Declined", () => request.End(AdOutcome.Declined), true)
            .AddButton("Reward Unavailable", () => request.End(AdOutcome.Unavailable), true));
    }

    public override bool ShowInterstitial()
    {
        Open(new NativeInfoDialogData("Fake Interstitial", "Fake Interstitial ad is showing").AddButton("OK", null, true));
        return true;
    }

    static void Open(NativeInfoDialogData notice) => UIManager.OpenDialog<NativeInfoDialog>(UIManager.DIALOG_SHOW_DURATION).Initialize(notice);
}
