namespace Core;

/// <summary>The platform's way to show adverts. A desktop has none; a platform that shows them provides its own.</summary>
public class AdsService
{
    public static AdsService Current => Host.One<AdsService>();

    public virtual bool IsSupported => false;
    public virtual bool NeedsNetwork => true;

    /// <summary>Adverts that nobody has asked for can come between levels, so that it is worth something to be rid of them.</summary>
    public virtual bool HasInterstitials => false;

    /// <summary>A video that earns the player something could begin at once.</summary>
    public virtual bool IsRewardedAdReady => false;

    /// <summary>Shows a video and tells the request what becomes of it.</summary>
    public virtual void ShowRewardedAd(AdRequest request) => request.End(AdOutcome.Unavailable);

    /// <summary>Shows an advert over the whole window that nobody has asked for. False when there is none.</summary>
    public virtual bool ShowInterstitial() => false;

    /// <summary>A banner can lie over the lower edge of the window, where the views keep room for it.</summary>
    public virtual bool HasBanner => false;

    /// <summary>Fetches a banner and tells whether there is one now.</summary>
    public virtual void LoadBanner(Action<bool> loaded) => loaded(false);

    /// <summary>Shows the banner that was loaded last.</summary>
    public virtual void ShowBanner() { }

    public virtual void HideBanner() { }

    /// <summary>Whether adverts may be chosen by what is known of the player.</summary>
    public virtual void SetConsent(bool isGiven) { }
}
