using Tests.Shell;

namespace Tests.Online;

public class StatisticTests
{
    /// <summary>The settings arrive before the server has made the player. Their arrival counts all the same.</summary>
    [Fact]
    public void The_server_learns_how_far_a_new_player_comes()
    {
        using var server = new TestServer(isReal: false);
        using var run = server.Play();
        server.Settle(run);
        Assert.Equal(118, server.Player(run).InitStep);
        App.Controllers.InitialStepController.OnConsent(isPersonal: false);
        App.Controllers.InitialStepController.OnLevelStart(3);
        App.Controllers.InitialStepController.OnLevelStart(1);
        server.Settle(run);
        Assert.Equal(400, server.Player(run).InitStep);
    }

    /// <summary>A row with a field that the server does not know, or with a wrong kind of value, would be refused as a whole.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_server_takes_every_row_that_the_game_reports(bool isReal)
    {
        using var server = new TestServer(isReal);
        using var run = server.Play();
        server.Settle(run);
        run.Test.Log.Clear();
        GameEconomy.LogGot(ItemType.Diamonds, 5, StatisticLogLocations.LEVEL_MAP);
        GameEconomy.LogBought(ItemType.BombBooster, 1, StatisticLogLocations.IN_LEVEL);
        GameEconomy.LogContinue(900, 1);
        App.SaveData.SetDialogLoggingData(new(true, []));
        GameEconomy.LogDialog(StatisticDialogType.LuckyBox);
        ProgressTests.Finish(1, true, 3, 900);
        ProgressTests.Finish(2, false, 0, 100, isLeft: true);
        ProgressTests.Finish(5, true, 3, 900);
        for (var time = 0; time < 2; time++) ProgressTests.Finish(10, true, 3, 900);
        new OrvaneProvider().LogPurchase("quor_golden_pot", 5.99m);
        OrvaneMain.Instance.SendToServerSmartDailyBonus(TimeUtils.Now);
        OrvaneMain.Instance.SaveErrorData("Out of honey", 7, "Exception", "here", "");
        App.Controllers.ClearProgress.ClearProgressData();
        server.Settle(run);
        Assert.Equal(
            ["DialogsShowing", "Errors", "Failures", "FreeBonus", "GameEconomy", "IAPs", "ResetProgress", "Victories"],
            server.Way.Asked.Where(static asked => asked.StartsWith("POST classes/") && !asked.EndsWith("/Device") && !asked.EndsWith("/Player"))
                .Select(static asked => asked["POST classes/".Length..]).Distinct().Order());
        Assert.DoesNotContain(run.Test.Log, static entry => entry.Text.Contains("err:"));
        var failure = Assert.Single(server.Way.Requests, static request => request.Path == "classes/Failures").Content!;
        Assert.Equal((2, 100, true), (failure["levelNum"], failure["score"], failure["isBroken"]));
        Assert.Equal(
            [
                "pp_accept", "level_up", "fb_mobile_level_achieved", "LevelCompleted", "LevelFailed", "level_up", "fb_mobile_level_achieved",
                "tutorial_complete", "fb_mobile_tutorial_completion", "LevelCompleted", "level_up", "level_10", "fb_mobile_level_achieved",
                "LevelCompleted", "LevelCompleted",
            ],
            App.Models.HiddenInfo.GetInfo(HiddenInfoSource.AppsFlyer).Select(static line => line.Split(' ')[3])
                .Where(static name => name != "TutSt1"));
    }
}
