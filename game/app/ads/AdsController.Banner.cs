/// <content>The banner, which comes when the player knows the game, and never to those who have paid.</content>
public sealed partial class AdsController
{
    /// <summary>Seconds until a banner that could not be loaded is asked for again; the pause doubles each time.</summary>
    const float FirstPause = .5f, LongestPause = 64;

    /// <summary>The number of the wish for a banner that counts; answers to earlier ones come too late.</summary>
    int bannerWish;

    bool isBannerWanted;

    /// <param name="level">The one that is being played, or on the map the player's next.</param>
    public void UpdateBanner(int level)
    {
        if (level > AppConfig.BannerAdsFromLevel) ShowBannerAd();
        else HideBannerAd();
    }

    public void ShowBannerAd()
    {
        if (isBannerWanted || !Service.HasBanner || App.Models.User.IsPaidUser) return;
        isBannerWanted = true;
        LoadBanner(++bannerWish, FirstPause);
    }

    public void HideBannerAd()
    {
        if (!isBannerWanted) return;
        isBannerWanted = false;
        bannerWish++;
        Service.HideBanner();
    }

    void LoadBanner(int wish, float pause)
    {
        if (wish == bannerWish) Service.LoadBanner(isLoaded =>
        {
            if (wish != bannerWish) return;
            if (isLoaded) Service.ShowBanner();
            else DelayedCalls.AddDelayedAction(() => LoadBanner(wish, Math.Min(2 * pause, LongestPause)), pause);
        });
    }
}
