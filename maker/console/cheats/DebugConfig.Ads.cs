/// <content>Adverts that are missing, or that end as one likes.</content>
public sealed partial class DebugConfig
{
    static void AddAds(int page)
    {
        var (real, fake) = (AdsService.Current, new FakeAds());
        DebugTools.AddSwitchAction(static state => $"No Enhance Ad: {state}", static state => App.Controllers.Ads.CheatEnhanceAdUnavailable = state,
            page, 0, false, true);
        DebugTools.AddSwitchAction(static state => $"Fake IS Ad: {state}", state => Use(state ? fake : real), page, 0, false, true);
        DebugTools.AddSeparator(page);
    }

    /// <summary>A banner shows at once, whatever level the maker has reached. The views keep room for it from the next one on.</summary>
    static void Use(AdsService service)
    {
        App.Controllers.Ads.HideBannerAd();
        Host.Current.Provide(service);
        App.Controllers.Ads.ShowBannerAd();
    }
}
