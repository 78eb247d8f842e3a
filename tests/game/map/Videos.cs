namespace Tests.Map;

/// <summary>Videos that end at once, in one way.</summary>
sealed class Videos : AdsService
{
    public AdOutcome Answer = AdOutcome.Granted;

    public override bool IsSupported => true;
    public override bool IsRewardedAdReady => true;
    public override void ShowRewardedAd(AdRequest request) => request.End(Answer);
}
