namespace Core.UI.Manager;

public static class ViewExtentions
{
    [Spare] public static void AddButtonController(this BaseView view, Button button, Action action) => view.AddController(button, action);

    /// <summary>The button leads to another screen.</summary>
    public static void NavigationMap<S>(this BaseView view, Button button) where S : BaseScreen, new() =>
        view.AddController(new NavScreen<S>(button));

    /// <summary>The room that an advertising banner takes at the lower edge of the view.</summary>
    public static float BannerAdHeight(this Component view) => AppConfig.BannerHeightPortion * view.Object.Lay().Size.Y;

    /// <summary>What of the view this player loses to the banner.</summary>
    public static float BannerFloor(this Component view) => LevelFlow.Current.HasBanner ? view.BannerAdHeight() : 0;
}
