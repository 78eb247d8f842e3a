using Engine;
using Orvane;
using Tests.Dialogs;
using Tests.Shell;

namespace Tests.Online;

/// <summary>Logging in to friends and out again, as whomever and in whatever order: what a person has reached stays his.</summary>
public class FriendsTests
{
    const int Hedgehog = 0, Fox = 1;

    static OrvaneMain Cloud => OrvaneMain.Instance;
    static (int Level, int Diamonds, int Stars) Progress =>
        (App.Models.MapProgressManager.MaxDoneLevel, Cloud.DiamondCount, App.Models.MapProgressManager.TotalStarsCount);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_logs_out_begins_anew_and_has_everything_when_he_comes_back(bool isReal)
    {
        using var server = new TestServer(isReal);
        using var run = server.Play();
        server.Settle(run);
        Win(10, 2000);
        Assert.True(LogIn(server, run, Fox));
        var (fox, row) = (Cloud.PlayerId, server.Player(run));
        Assert.Equal(((10, 3500, 30), true, 10), (Progress, row.IsFacebookActive, row.MaxDoneLevel));

        Assert.True(LogOut(server, run));
        Assert.Equal(((0, 1500, 0), false, 0), (Progress, server.Player(run).IsFacebookActive, server.Player(run).MaxDoneLevel));
        Win(2, 100);
        Assert.True(LogIn(server, run, Hedgehog));
        // His friend is who he was himself.
        Assert.Equal(fox, Assert.Single(Cloud.Friends.FriendsData, static friend => friend.maxDoneLevel == 10).playerId);
        Assert.True(LogOut(server, run));

        Win(3, 200);
        var between = Cloud.PlayerId;
        Assert.True(LogIn(server, run, Fox));
        Assert.Equal((fox, (10, 3700, 30)), (Cloud.PlayerId, Progress));
        List<PlayerData>? left = null;
        Cloud.Requests.FindPlayer(between, rows => left = rows);
        server.Settle(run);
        Assert.Empty(left!);
    }

    /// <summary>One request or reply is lost, each time another one, until the way out and back in again needs no more.</summary>
    [Fact]
    public void No_progress_is_lost_whichever_request_fails()
    {
        var lost = 0;
        for (var isDone = false; !isDone; lost++)
        {
            using var server = new TestServer(isReal: false);
            using var run = server.Play();
            server.Settle(run);
            Win(10, 2000);
            Assert.True(LogIn(server, run, Fox));

            server.Way.UntilLoss = lost;
            if (!LogOut(server, run)) Assert.Equal((10, 3500, 30), Progress);
            if (!LogIn(server, run, Fox) && Cloud.PlayerId.Length > 0) server.Settle(run);
            isDone = server.Way.UntilLoss > 0;
            server.Way.UntilLoss = int.MaxValue;
            if (!Cloud.Fb.IsConnected) Assert.True(LogIn(server, run, Fox), $"After loss {lost} nobody can log in.");
            Cloud.StartSync(false);
            server.Settle(run);
            Assert.True((10, 3500, 30) == Progress, $"After loss {lost} there is {Progress}.");
        }
        Assert.InRange(lost, 10, 200);
    }

    static void Win(int levels, int diamonds)
    {
        App.SaveData.SetResults([.. Enumerable.Range(1, levels).Select(static level => (level, 1000 * level, 3))]);
        App.Models.MapProgressManager.MaxDoneLevel = levels;
        Cloud.SetLevelProgressMaxDone(levels);
        for (var level = 1; level <= levels; level++) App.Controllers.Scores.SyncLevel(level);
        Cloud.AddDiamondsToUser(diamonds);
    }

    static bool LogIn(TestServer server, GameRun run, int person)
    {
        bool? answer = null;
        Cloud.Fb.LoginToFacebook(StatisticLogLocations.SETTINGS, success => answer = success);
        run.Test.Until(static () => UIManager.DialogManager.TopDialog is PracticeFriendsDialog { Active: true, Phase: ViewPhase.Shown });
        run.Test.Press(UIManager.DialogManager.TopDialog!.Object.AllBelow<PracticeFriendButton>()[person].Object.Get<Button>()!);
        return Wait(server, run, ref answer);
    }

    static bool LogOut(TestServer server, GameRun run)
    {
        bool? answer = null;
        Cloud.Fb.DisconnectFacebook(success => answer = success);
        return Wait(server, run, ref answer);
    }

    static bool Wait(TestServer server, GameRun run, ref bool? answer)
    {
        for (var patience = 100; answer == null; patience--)
        {
            Assert.True(patience > 0, "There was no answer.");
            run.Test.Seconds(.5f);
            server.Settle(run);
        }
        server.Settle(run);
        return answer.Value;
    }
}
