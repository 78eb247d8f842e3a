using System.Xml.Linq;
using Tests.Dialogs;
using Tests.Shell;

namespace Tests.Map;

public sealed class MapButtonTests
{
    sealed class Browser : Device
    {
        public string Shown = "";

        public override bool IsOnline => true;
        public override bool Open(string address) => (Shown = address).Length > 0;
    }

    [Fact]
    public void A_video_on_the_map_earns_diamonds_a_few_times_a_day()
    {
        using var run = Begin(withVideos: true);
        var had = App.Models.User.Coins.TotalCount;
        for (var video = 0; video < 3; video++)
        {
            Click<RewardAdButton>(run);
            run.Test.Press("thanksButton");
            run.Test.Until(() => !UIManager.DialogManager.DialogsShown);
        }
        Assert.Equal(had + 150, App.Models.User.Coins.TotalCount);
        Assert.False(IsFree());
        Click<RewardAdButton>(run);
        Assert.IsType<OkDialog>(UIManager.DialogManager.TopDialog);
        run.Test.Host.Clock.UtcNow = static () => DateTime.UtcNow.AddDays(1);
        run.Test.Steps();
        Assert.True(IsFree());

        static bool IsFree() => Find<RewardAdButton>().Object.AllBelow<Label>().Exists(static label => label.Object.IsActive);
    }

    [Fact]
    public void The_community_s_page_opens_where_there_is_one()
    {
        using var run = Begin(new("settings", new XElement("links", new XAttribute("community", "https://example.org/garden"))));
        Click<FacebookCommunityButton>(run);
        Assert.Equal("https://example.org/garden", ((Browser)Host.One<Device>()).Shown);
    }

    [Fact]
    public void Without_videos_a_shop_and_a_page_their_buttons_are_missing()
    {
        using var run = Begin(new("settings"));
        Assert.False(
            Find<RewardAdButton>().Object.IsActive || Find<FacebookCommunityButton>().Object.IsActive || Find<RemoveAdsButton>().Object.IsActive);
    }

    [Fact]
    public void The_stars_are_counted_in_the_middle_once_no_second_button_stands_beside_them()
    {
        using var run = Begin();
        Assert.True(Middle() > 0);
        Click<FacebookCommunityButton>(run);
        run.Test.Press("Item [0]");
        run.Test.Until(static () => UIManager.DialogManager.TopDialog is BatchDialog { buttonsEnabled: true });
        Assert.False(Find<FacebookCommunityButton>().Object.IsOn);
        Assert.Equal(0, Middle());

        static float Middle() => Find<LevelMapStarsPanel>().Object.WorldPosition.X;
    }

    static GameRun Begin(XElement? settings = null, bool withVideos = false)
    {
        var run = new GameRun(settings: settings);
        run.Test.Host.Provide<Device>(new Browser());
        if (withVideos) run.Test.Host.Provide<AdsService>(new Videos());
        run.AcceptPrivacyPolicy();
        UIManager.ChangeScreen<LevelMapLoaderScreen>();
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is LevelMapScreen { buttonsEnabled: true } && UIManager.loadingScreen == null);
        return run;
    }

    static T Find<T>() where T : Component => UIManager.ScreenManager.CurrentScreen!.Object.FindBelow<T>(inactive: true)!;

    static void Click<T>(GameRun run) where T : Component => run.Test.Press(Find<T>().Object.FindBelow<Button>()!);
}
