using System.Xml.Linq;

namespace Tests.Shell;

public class UpdateTests
{
    [Theory]
    [InlineData("false", "https://example.org", 1)]
    [InlineData("true", "https://example.org", 2)]
    [InlineData("true", "", 0)]
    public void A_newer_version_is_offered_once_or_insisted_on(string isForced, string store, int times)
    {
        using var run = new GameRun(settings: new("settings", new XElement("links", new XAttribute("market", store))));
        run.AcceptPrivacyPolicy();
        const string config = """{"params":{"config_android":{"version":999,"forceupdate":FORCED}}}""";
        App.Models.RemoteConfig.InitializeServer(ParseConfigData.Parse(config.Replace("FORCED", isForced))!);
        var asked = 0;
        UIManager.DialogManager.DialogChanged += name => asked += name == nameof(UpdateGameDialog) ? 1 : 0;
        for (var visit = 0; visit < 2; visit++)
        {
            UIManager.ChangeScreen<HomeScreen>();
            run.Test.Seconds(1);
        }
        Assert.Equal(times, asked);
    }
}
