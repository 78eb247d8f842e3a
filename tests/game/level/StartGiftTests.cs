using Tests.Map;

namespace Tests.Dialogs;

public sealed class StartGiftTests
{
    /// <summary>No server knows of the box: once switched on it is there, also after the server has spoken.</summary>
    [Fact]
    public void The_box_before_a_level_holds_a_bomb_for_it()
    {
        using var run = new MapRun();
        run.Test.Host.Provide<AdsService>(new Videos());
        App.Models.RemoteConfig.RewardedAdsData.OfferBeforeLevels(true);
        App.Models.RemoteConfig.InitializeServer(ParseConfigData.Parse(Host.One<Content>().Text("config.json")!)!);
        run.Visit(29);
        ((LevelMapScreen)UIManager.ScreenManager.CurrentScreen!).OpenLastAvailablePrelevel();
        var dialog = run.Skip<PreLevelDialog>();
        var (hand, play) = (dialog.Object.AllBelow<ClipPlayer>().Single(static clips => clips.Has($"{TipArrowType.double_tap}")),
            dialog.Object.AllBelow<Button>().Single(static button => button.Object.Name == "playButton"));
        Assert.False(IsOnPlay());
        run.Press("rewardButton");
        run.Test.Seconds(1);
        Assert.True(hand.Object.IsActive && IsOnPlay());
        run.Press("playButton");
        run.Test.Until(static () => App.Location is { State: LocState.Play } level && level.Grid.FindAssembliesOfType<ColorBomb>(false).Count == 1,
            30);

        bool IsOnPlay() => play.Object.Lay().Contains(play.Object.ToLocal(hand.Object.WorldPosition));
    }
}
