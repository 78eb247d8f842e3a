using System.Collections.Concurrent;
using System.Xml.Linq;
using Tests.Dialogs;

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
        using var run =
            new GameRun(settings: new("settings", new XElement("server", new XAttribute("address", server.Address))), expectsExceptions: true);
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        Fail();
        Fail();
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is HomeScreen { Phase: ViewPhase.Shown });
        run.Test.Seconds(1);
        run.Test.Wait(() => UIManager.DialogManager.TopDialog is NativeInfoDialog);
        Assert.Empty(reports);
        run.Test.Press("template");
        Fail();
        run.Test.Wait(() => !reports.IsEmpty);
        var report = Json.ParseObject(Assert.Single(reports))!;
        Assert.Equal(("InvalidOperationException", "Out of honey"), (report["name"], report["message"]));
        run.Test.Until(() => !UIManager.DialogManager.DialogsShown);

        void Fail() => run.Test.Host.Try(static () => throw new InvalidOperationException("Out of honey"));
    }
}
