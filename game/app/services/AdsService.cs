/// <summary>The platform's way to show adverts. A desktop has none; a platform that shows them provides its own.</summary>
public class AdsService
{
    public static AdsService Current => Host.One<AdsService>();

    public virtual bool IsSupported => false;

    /// <summary>A video that earns the player something could begin at once.</summary>
    public virtual bool IsRewardedAdReady => false;

    /// <summary>Tells exactly once whether the player has seen it to the end, or null when there was none after all.</summary>
    public virtual void ShowRewardedAd(Action<bool?> onAnswer) => onAnswer(null);
}
