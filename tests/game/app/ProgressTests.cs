namespace Tests.Shell;

public sealed class ProgressTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public void What_was_reached_is_there_after_a_restart()
    {
        string player;
        using (var run = new GameRun(folder))
        {
            Assert.True(App.Models.Settings.IsFirstLaunch);
            Assert.Empty(OrvaneMain.Instance.PlayerId);
            run.AcceptPrivacyPolicy();
            player = OrvaneMain.Instance.PlayerId;
            Assert.NotEmpty(player);
            Finish(1, false, 0, 100);
            Finish(2, false, 0, 100);
            Finish(1, true, 3, 900);
            App.Models.User.Coins.AddDiamonds(100);
            App.Models.User.GetBoosterData(BoosterType.BombBooster)!.AddBooster(2);
            run.Settle();
        }
        using (new GameRun(folder))
        {
            Assert.False(App.Models.Settings.IsFirstLaunch);
            Assert.Equal(player, OrvaneMain.Instance.PlayerId);
            var progress = App.Models.MapProgressManager;
            Assert.Equal((1, 2, 3, 3),
                (progress.MaxDoneLevel, progress.LastUnlockedLevel, progress.LoadLevelStarsCount(1), progress.TotalStarsCount));
            Assert.Equal((900, 0, 1), (App.SaveData.GetScoreCount(1), App.SaveData.GetLosesCount(1), App.SaveData.GetLosesCount(2)));
            Assert.Equal((1600, 5), (App.Models.User.Coins.TotalCount, App.Models.User.GetBoosterData(BoosterType.BombBooster)!.Count.Value));
        }
    }

    /// <summary>The file was written by version 1.0, which kept the highest level twice.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("Data.MaxDoneLevel")]
    [InlineData("cloud.maxDoneLevel")]
    public void Who_has_played_an_earlier_version_has_all_of_it(string lost)
    {
        var stored = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "saves/earlier.json"));
        File.WriteAllLines(Path.Combine(folder, "settings.json"), stored.Where(line => lost.Length == 0 || !line.Contains(lost)));
        for (var start = 0; start < 2; start++)
        {
            using var run = new GameRun(folder);
            run.Test.Seconds(2);
            var (progress, user, cloud) = (App.Models.MapProgressManager, App.Models.User, OrvaneMain.Instance);
            Assert.Equal((8, 8, 16, 9680, 2),
                (progress.MaxDoneLevel, cloud.MaxDoneLevel, progress.TotalStarsCount, App.SaveData.GetTotalScore(), App.SaveData.GetStarsCount(8)));
            Assert.Equal((new DiamondBalance(1600, 2000), "4 2 4", true),
                (cloud.DiamondsManager.Balance, string.Join(' ', user.BoosterCounts), user.IsPaidUser));
            Assert.Equal(("5d2bad573d", 3, 1), (cloud.PlayerId, cloud.SmDaBoIndex, App.SaveData.PurchasesCount.Value));
            Assert.False(Host.One<Settings>().Has("cloud.maxDoneLevel"));
            Assert.Single((List<object?>)Json.ParseObject(Host.One<Settings>().GetText("server.rows"))!["Player"]!);
        }
    }

    [Fact]
    public void A_worse_win_takes_nothing_away()
    {
        using var run = new GameRun();
        Finish(1, true, 3, 900);
        Finish(1, true, 1, 300);
        Assert.Equal((3, 900), (App.SaveData.GetStarsCount(1), App.SaveData.GetScoreCount(1)));
    }

    [Fact]
    public void A_level_that_is_tried_out_in_the_editor_changes_nothing_on_the_map()
    {
        using var run = new GameRun();
        run.AcceptPrivacyPolicy();
        Finish(2, true, 3, 900, isEditor: true);
        Finish(2, false, 0, 900, isEditor: true);
        run.Settle();
        var save = App.SaveData;
        Assert.Equal((0, 0, 0, 0),
            (App.Models.MapProgressManager.MaxDoneLevel, save.GetStarsCount(2), save.GetScoreCount(2), save.GetLosesCount(2)));
        Assert.DoesNotContain("levelNum", Host.One<Settings>().GetText("server.rows"));
    }

    [Fact]
    public void A_win_counts_also_when_something_fails_that_follows_the_progress()
    {
        using var run = new GameRun();
        App.Models.MapProgressManager.OnUpdate += static () => throw new InvalidOperationException();
        Finish(1, true, 3, 900);
        Assert.NotEqual(0, run.Test.Log.RemoveAll(static entry => entry.Kind == LogKind.Exception));
        Assert.Equal((3, 900), (App.SaveData.GetStarsCount(1), App.SaveData.GetScoreCount(1)));
    }

    [Fact]
    public void A_damaged_store_still_starts_the_game()
    {
        File.WriteAllText(Path.Combine(folder, "settings.json"), """
            {"Data.LastPlayedDateTime":"t:yesterday","LevelsStarsKeys":"t:AxAQ|Level.001.DataLevel.001.Data","LevelsStarsValue":"t:AQMAAAA=","LevelsScoreKeys":"t:nonsense","Data.MaxDoneLevel":"i:1"}
            """);
        using var run = new GameRun(folder);
        run.AcceptPrivacyPolicy();
        Assert.Equal((1, 0), (App.Models.MapProgressManager.MaxDoneLevel, App.SaveData.GetTotalScore()));
    }

    [Fact]
    public void Stored_numbers_that_cannot_be_are_read_as_the_nearest_that_can()
    {
        File.WriteAllText(Path.Combine(folder, "settings.json"), $$"""
            {"Data.MaxDoneLevel":"i:{{int.MaxValue}}","Data.LastShowedLevel":"i:-3","Data.Booster_1":"i:-5","Data.Booster_2":"i:{{int.MaxValue}}","Data.CurrentLang":"i:99",
            "cloud.InitStep":"f:NaN","cloud.diamondCount":"i:{{int.MaxValue}}","cloud.SmartDailyBonusIndex":"i:-7","Data.HintTime":"f:Infinity"}
            """);
        using var run = new GameRun(folder);
        run.AcceptPrivacyPolicy();
        App.Models.User.Coins.AddDiamonds(500);
        App.Models.User.Boosters[1].AddBooster(5);
        App.Controllers.Localization.SetNextLanguage();
        Assert.Equal((AppConfig.LevelCount, 0), (App.SaveData.MaxDoneLevel.Value, App.Models.User.Boosters[0].Count.Value));
        Assert.True(App.Models.User.Coins.TotalCount > 0 && App.Models.User.Boosters[1].Count.Value > 0);
        Assert.InRange(App.Models.Map.NextBonusDay, 1, 7);
    }

    public void Dispose() => Directory.Delete(folder, true);

    internal static void Finish(int level, bool win, int stars, int score, bool isEditor = false, bool isLeft = false)
    {
        var location =
            new LocationData { Id = level, Number = level, IsEditor = isEditor, LevelData = new DBLevelData((IHubData?)null) { LevelNum = level } };
        App.Controllers.Locations.StartLevel(location);
        App.Controllers.Locations.Complete(new()
        {
            Location = location, Win = win, Stars = stars, Score = score, IsManualQuit = isLeft, MovesSpent = 1,
        });
    }
}
