namespace Tests.Map;

public sealed class LevelUpEventTests
{
    static LevelUpGameEvent Event => App.GameEventsManager.LevelUpEvent;
    static EventLevelUpProgress Progress => Event.Progress!;

    static SceneObject? Icon<T>() where T : BaseLevelIcon => UIManager.ScreenManager.CurrentScreen!.Object.FindBelow<T>()?.Object;

    [Fact]
    public void A_chest_is_found_its_key_is_reached_and_the_gift_is_the_players()
    {
        using var run = new MapRun();
        run.Visit(9);
        Assert.Equal(LevelUpDialogState.GetChest, run.WaitFor<LevelUpDialog>().ContextData);
        Assert.Null(Icon<LevelUpChestLevelIcon>());
        run.Press("okButton");
        run.Test.Until(() => Icon<LevelUpChestLevelIcon>() != null);

        run.Visit(Progress.ChestPositionLevel - 1);
        Assert.Equal(LevelUpDialogState.GetKey, run.WaitFor<LevelUpDialog>().ContextData);
        run.Press("okButton");
        run.Test.Until(() => Icon<LevelUpKeyLevelIcon>() != null && Icon<LevelUpChestLevelIcon>() == null);

        run.Visit(Progress.KeyPositionLevel - 1);
        Assert.Equal(LevelUpDialogState.OpenChest, run.WaitFor<LevelUpDialog>().ContextData);
        run.Press("continueButton");
        var (hammers, diamonds) = (App.Models.User.Boosters[0].Count.Value, App.Models.User.Coins.TotalCount);
        run.Press("collectButton");
        run.Test.Until(() => !UIManager.DialogManager.DialogsShown);
        Assert.Equal(
            (LevelUpEventState.ChestOpened, hammers + Event.GetGiftConfig().Wand, diamonds + Event.GetGiftConfig().Coins),
            (Progress.state, App.Models.User.Boosters[0].Count.Value, App.Models.User.Coins.TotalCount));

        run.Now += TimeSpan.FromHours(Event.Config!.ChestDelay + 1);
        Assert.Equal(LevelUpDialogState.GetChest, run.WaitFor<LevelUpDialog>().ContextData);
    }

    [Fact]
    public void A_chest_that_was_opened_without_taking_the_gift_opens_again()
    {
        using var run = new MapRun();
        FindKey(run);
        run.Visit(Progress.KeyPositionLevel - 1);
        run.WaitFor<LevelUpDialog>();
        run.Press("continueButton");
        run.Test.Seconds(5);
        run.Visit(Progress.KeyPositionLevel - 1);
        Assert.Equal(LevelUpDialogState.OpenChest, run.WaitFor<LevelUpDialog>().ContextData);
    }

    /// <summary>Near the end of the map there is no room for another key, so nobody speaks of this one before it is reached.</summary>
    [Fact]
    public void A_chest_that_was_opened_where_it_stood_leaves_its_level_at_once()
    {
        using var run = new MapRun();
        App.Models.MapProgressManager.MaxDoneLevel = AppConfig.LevelCount - 10;
        Event.AppearChest();
        App.Models.MapProgressManager.MaxDoneLevel = Progress.ChestPositionLevel - 1;
        run.Visit(Progress.KeyPositionLevel - 1);
        Assert.Equal(LevelUpDialogState.OpenChest, run.WaitFor<LevelUpDialog>().ContextData);
        Assert.NotNull(Icon<LevelUpChestLevelIcon>());
        run.Press("continueButton");
        run.Press("collectButton");
        run.Test.Until(() => !UIManager.DialogManager.DialogsShown);
        Assert.Null(Icon<LevelUpChestLevelIcon>());
    }

    [Fact]
    public void A_key_that_is_not_reached_in_time_is_lost_and_another_one_comes()
    {
        using var run = new MapRun();
        FindKey(run);
        run.Test.Until(() => Icon<LevelUpKeyLevelIcon>() != null);
        run.Now += TimeSpan.FromHours(Event.KeyFoundDuration) + TimeSpan.FromMinutes(1);
        run.WaitFor<LevelUpAnnounceDialog>();
        run.Press("okButton");
        run.Test.Until(() => Icon<LevelUpKeyLevelIcon>() == null && !UIManager.DialogManager.DialogsShown);
        run.Now += TimeSpan.FromHours(Event.Config!.KeyRestore) + TimeSpan.FromMinutes(1);
        Assert.Equal(LevelUpDialogState.GetKey, run.WaitFor<LevelUpDialog>().ContextData);
        Assert.False(Progress.ChestShouldFly);

        run.Press("okButton");
        App.Models.MapProgressManager.MaxDoneLevel = Progress.KeyPositionLevel - 1;
        run.Now += TimeSpan.FromDays(9);
        Event.UpdateEventState();
        Assert.True(Progress.ChestShouldOpen);
    }

    [Fact]
    public void A_key_that_was_lost_under_a_wrong_clock_comes_back_in_time()
    {
        using var run = new MapRun();
        FindKey(run);
        run.Now = run.Now.AddYears(3);
        run.WaitFor<LevelUpAnnounceDialog>().Close();
        run.Now = run.Now.AddYears(-3);
        run.Visit(Progress.ChestPositionLevel - 1);
        run.Now += TimeSpan.FromHours(Event.Config!.KeyRestore) + TimeSpan.FromMinutes(1);
        Assert.Equal(LevelUpDialogState.GetKey, run.WaitFor<LevelUpDialog>().ContextData);
    }

    /// <summary>The chest and its key both lie within the map.</summary>
    [Theory]
    [InlineData(8, 0)]
    [InlineData(9, 12)]
    [InlineData(AppConfig.LevelCount - 7, AppConfig.LevelCount - 4)]
    [InlineData(AppConfig.LevelCount - 6, 0)]
    public void A_chest_is_placed_where_its_key_has_room(int maxDone, int chest)
    {
        using var run = new MapRun();
        App.Models.MapProgressManager.MaxDoneLevel = maxDone;
        Assert.Equal((chest > 0, chest), (Progress.IsEventRunning, Progress.ChestPositionLevel));
    }

    [Fact]
    public void The_event_outlives_the_run_but_not_its_player_or_the_servers_wish()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        using (var run = new MapRun(folder)) App.Models.MapProgressManager.MaxDoneLevel = 9;
        using (var run = new MapRun(folder))
        {
            Assert.Equal((LevelUpEventState.ChestOnMap, 12), (Progress.state, Progress.ChestPositionLevel));
            OrvaneMain.Instance.DataSave.PlayerId.Value = "somebody else";
            Assert.Equal(LevelUpEventState.Inactive, Progress.state);
            Event.UpdateEventState();
            App.GameEventsManager.OnConfigReceived(
                Host.One<Content>().Text("config.json")!.Replace("\"availableFromLevel\": 9", "\"availableFromLevel\": 10"));
            Assert.Equal((true, LevelUpEventState.Inactive), (Event.IsValid, Progress.state));
            App.GameEventsManager.OnConfigReceived("""{ "params": { "EventLevelUpConfig": { "enabled": true } } }""");
            Assert.False(Event.IsValid);
        }
        Directory.Delete(folder, true);
    }

    static void FindKey(MapRun run)
    {
        run.Visit(9);
        run.WaitFor<LevelUpDialog>();
        run.Press("okButton");
        run.Visit(Progress.ChestPositionLevel - 1);
        run.WaitFor<LevelUpDialog>();
        run.Press("okButton");
        run.Test.Until(() => !UIManager.DialogManager.DialogsShown);
    }
}
