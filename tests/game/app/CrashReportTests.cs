using System.Collections.Concurrent;
using System.Xml.Linq;
using Engine;

namespace Tests.Shell;

public class CrashReportTests
{
    [Fact]
    public void An_error_is_sent_once_and_only_when_the_player_allows_it()
    {
        var reports = new ConcurrentQueue<string>();
        using var server = new WebServer((request, body) =>
        {
            if (request.Url!.AbsolutePath.EndsWith("/Errors")) reports.Enqueue(body);
            return "{}";
        });
        using var run = new GameRun(settings: new("settings", new XElement("server", new XAttribute("address", server.Address))), expectsExceptions: true);
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        var questions = 0;
        App.Controllers.CrashReportSender.ConsentNeeded += () => questions++;
        Fail();
        Assert.Equal((1, 0), (questions, reports.Count));
        App.Controllers.CrashReportSender.Answer(true);
        Fail();
        run.Test.Wait(() => !reports.IsEmpty);
        var report = Json.ParseObject(Assert.Single(reports))!;
        Assert.Equal(("InvalidOperationException", "Out of honey"), (report["name"], report["message"]));
        Assert.Equal(1, questions);

        void Fail() => run.Test.Host.Try(static () => throw new InvalidOperationException("Out of honey"));
    }
}
