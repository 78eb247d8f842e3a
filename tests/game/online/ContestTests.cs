using Gameplay.Competition;
using Orvane;
using Tests.Dialogs;
using Tests.Map;
using Tests.Shell;

namespace Tests.Online;

public sealed class ContestTests
{
    const int FirstPrize = 9;

    /// <summary>On a server only real players take part, and on an empty one the only player wins.</summary>
    [Fact]
    public void A_contest_on_the_server_ends_with_its_prize()
    {
        using var server = new TestServer(isReal: true);
        using var game = server.Play(contest: true);
        var run = ComeToMap(server, game);
        run.Skip<CompetitionWellcomeDialog>().Close();
        App.CompetitionManager.CheatAddCollected(70);

        run.Now = run.Now.AddDays(5);
        run.Visit(20);
        server.Settle(game);
        var before = App.Models.User.Boosters.Sum(static booster => booster.Count.Value);
        run.Skip<CompetitionDialog>().Close();
        run.WaitFor<CompetitionRewardDialog>();
        run.Press("buttonCollect");
        run.Test.Seconds(1);
        Assert.Equal(before + FirstPrize, App.Models.User.Boosters.Sum(static booster => booster.Count.Value));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_loses_his_settings_goes_on_with_what_he_has_collected(bool isReal)
    {
        using var server = new TestServer(isReal);
        using (var game = server.Play(contest: true))
        {
            ComeToMap(server, game).Skip<CompetitionWellcomeDialog>().Close();
            App.CompetitionManager.CheatAddCollected(70);
            server.Settle(game);
        }
        server.DeleteSettings();
        using (var game = server.Play(contest: true))
        {
            var run = ComeToMap(server, game);
            Assert.Equal(70, run.Skip<CompetitionDialog>().ContextData.items.Single(static item => item.IsLocalPlayer(OrvaneMain.Instance.PlayerId)).collected);
            Assert.True(App.CompetitionManager.IsWellcomeShowed);
        }
    }

    /// <summary>An hour after the latest contest has begun.</summary>
    static MapRun ComeToMap(TestServer server, GameRun game)
    {
        var weeks = Math.Floor((DateTime.UtcNow - DateTime.UnixEpoch.AddHours(16)).TotalDays / 7);
        var run = new MapRun(contest: true, now: DateTime.UnixEpoch.AddHours(17).AddDays(7 * weeks), begun: game);
        server.Settle(game);
        run.Visit(20);
        server.Settle(game);
        return run;
    }
}
