/// <content>Other games of the makers, which take the place of an advert.</content>
public sealed partial class AdsController
{
    /// <summary>Shows this game, or any, over the whole window. False when there is none to show.</summary>
    public bool ShowPromoInterstitial(string? definedGameName = null)
    {
        if (!AppConfig.CrossPromoEnabled || (definedGameName ?? App.Models.RemoteConfig.GetRandomGameName()) is not { } name) return false;
        UIManager.OpenDialog<CrossPromoAdsDialog, AnimateTransition>(DialogOrderLevel.OverAll).Initialize(name);
        return true;
    }

    public void OpenFSPromo(string gameName)
    {
        UIManager.CloseDialog<CrossPromoAdsDialog>();
        App.Models.RemoteConfig.OpenPromoURL(gameName);
    }
}
