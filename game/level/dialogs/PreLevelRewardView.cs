/// <summary>A box before a level: who watches a scene finds a colour bomb in it, and starts with that. Where there is no such offer, Bizzle waits in its place.</summary>
public sealed class PreLevelRewardView : Component
{
    const float OpenSeconds = .35f;

    [Bind] readonly SceneObject noRewardAnimation = null!, beforeRewardAnimation = null!, afterRewardAnimation = null!, tipHandAnimation = null!;
    [Bind] readonly Button rewardButton = null!;

    /// <summary>The level that follows begins with the bomb.</summary>
    public bool RewardGranted { get; private set; }

    public void ShowRewardAnimations(bool enabled)
    {
        noRewardAnimation.IsOn = !enabled;
        beforeRewardAnimation.IsOn = rewardButton.Object.IsOn = tipHandAnimation.IsOn = enabled;
    }

    protected override void OnCreated() => rewardButton.Clicked += Ask;

    void Ask()
    {
        rewardButton.Object.IsOn = tipHandAnimation.IsOn = false;
        App.Controllers.Ads.ShowRewardedAd(
            Grant, () => Refuse(LocalizationFieldKey.not_got_booster_desc), () => Refuse(LocalizationFieldKey.cant_watch), () => ShowRewardAnimations(true));
    }

    void Grant()
    {
        RewardGranted = true;
        App.Media.Sfx.PlaySound(App.Media.Config.UISounds.PrelevelGift);
        beforeRewardAnimation.IsOn = false;
        (afterRewardAnimation.IsOn, afterRewardAnimation.Scale) = (true, new(.5f));
        afterRewardAnimation.ScaleTo(1, OpenSeconds).Eased(Ease.OutBack).InRealTime();
        GameEconomy.LogStartBomb();
    }

    void Refuse(LocalizationFieldKey why)
    {
        ShowRewardAnimations(false);
        OkDialog.Tell(why);
    }
}
