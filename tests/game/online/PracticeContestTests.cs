using Tests.Shell;

namespace Tests.Online;

public class PracticeContestTests
{
    /// <summary>The totals were worked out once by hand.</summary>
    [Theory]
    [InlineData(53.25, "285 344 741 411 110 310 341 0 92 836")]
    [InlineData(96, "400 983 1083 411 165 621 345 45 185 1239")]
    public void Practice_players_collect_as_the_days_go_by(double hours, string totals)
    {
        using var run = new GameRun();
        run.Test.Host.Clock.UtcNow = () => new DateTime(2026, 12, 24, 16, 0, 0, DateTimeKind.Utc).AddHours(hours);
        run.AcceptPrivacyPolicy();
        var (list, events) = ("", "");
        OrvaneMain.Instance.Requests.UpdateCompetition("me", 2973, 500, 20, reply => list = reply, Assert.Fail);
        OrvaneMain.Instance.Requests.GetClassData("CompetitionConfig", reply => events = reply, Assert.Fail);
        run.Settle();
        var places = Rows(list, "result");
        Assert.Equal(totals.Split(' ').Append("500").Select(int.Parse).OrderDescending(), places.Select(static entry => entry.Get<int>("collected")));
        Assert.Equal(Enumerable.Range(0, 11), places.Select(static entry => entry.Get<int>("index")));
        Assert.Equal((2974, 12, 6), (Rows(events, "results")[^1]["eventId"], Rows(events, "results").Count, Rows(events, "results")[^2]["element"]));
    }

    [Fact]
    public void A_clock_that_begins_in_1970_knows_the_first_contest()
    {
        using var run = new GameRun();
        run.Test.Host.Clock.UtcNow = static () => DateTime.UnixEpoch.AddHours(5);
        run.AcceptPrivacyPolicy();
        var events = "";
        OrvaneMain.Instance.Requests.GetClassData("CompetitionConfig", reply => events = reply, Assert.Fail);
        run.Settle();
        Assert.Equal(0, Assert.Single(Rows(events, "results"))["eventId"]);
    }

    static List<Dictionary<string, object?>> Rows(string reply, string key) =>
        [.. ((List<object?>)Json.ParseObject(reply)![key]!).Cast<Dictionary<string, object?>>()];
}
