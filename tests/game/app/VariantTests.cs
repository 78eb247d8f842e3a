using System.Xml.Linq;
using Tests.Online;

namespace Tests.Shell;

public class VariantTests
{
    static readonly DateTime Now = new(2026, 3, 1, 0, 0, 0, DateTimeKind.Utc);

    static ABTestingModel Groups => App.Models.ABTesting;

    [Fact]
    public void Groups_are_drawn_once_and_the_server_keeps_them()
    {
        using var run = Start();
        Update(Test(1, groups: 1000), Test(2, groups: 9, endTime: "2026/02/01 00:00:00"), Test(3, groups: 9, version: 7), Test(4, groupForAll: 3));
        var drawn = Groups.GetABGroup(1);
        Assert.InRange(drawn, 2, 1000);
        Assert.Equal((1, 1, 3), (Groups.GetABGroup(2), Groups.GetABGroup(3), Groups.GetABGroup(4)));

        // Another device of the same player.
        Groups.ClearCachedGroups();
        for (var i = 0; i < 5; i++) Update(Test(1, groups: 1000));
        Assert.Equal(drawn, Groups.GetABGroup(1));
        Update(Test(1), Test(4, groupForAll: 3));
        Assert.Equal(("c", null),
            (new ABTestOptionsData<string>(4, "a", "b", "c").GetValue(), new ABTestOptionsData<string>(4, "a", "b").GetValue()));
        Update();
        Assert.Equal(1, Groups.GetABGroup(1));

        void Update(params string[] tests)
        {
            var section = $$"""{"enabled":true,"tests":[{{string.Join(',', tests)}}]}""";
            Groups.UpdateFeaturesGroupsData(ABFeatureTestingConfig.Parse(Json.ParseObject(section)!));
            run.Settle();
        }
    }

    [Theory]
    [InlineData("3,2,5", "2 1")]
    [InlineData("3,x,5,1", "1 1")]
    [InlineData("5,4,3,2", "2 4")]
    public void Stored_groups_that_can_not_be_read_are_left_out(string stored, string groups)
    {
        using var run = new GameRun();
        Engine.Host.One<Engine.Settings>().Set("FeatureABTest_Groups", stored);
        var model = new ABTestingModel();
        Assert.Equal(groups, $"{model.GetABGroup(3)} {model.GetABGroup(5)}");
    }

    /// <summary>The configuration comes before the server has made the player.</summary>
    [Fact]
    public void Who_begins_anew_is_drawn_anew()
    {
        using var server = new TestServer(isReal: false);
        using var run = server.Play();
        run.Test.Host.Clock.UtcNow = static () => Now;
        server.Settle(run);
        var config = Json.ParseObject(App.SaveData.SavedConfigString.Value)!;
        config.GetDictByKey("params")!["ABFeatureTestingConfig"] = Json.ParseObject($$"""{"enabled":true,"tests":[{{Test(1, groups: 1000)}}]}""");
        server.Way.Lie = path => path == "config" ? Json.Write(config) : null;
        int[] groups = [Draw(), Draw()];
        Assert.DoesNotContain(1, groups);
        Assert.NotEqual(groups[0], groups[1]);

        int Draw()
        {
            App.Controllers.ClearProgress.ClearAllData();
            run.AcceptPrivacyPolicy();
            server.Settle(run);
            return Groups.GetABGroup(1);
        }
    }

    /// <summary>What a player has seen doesn't change while it is played.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 3)]
    public void A_run_that_began_without_a_net_keeps_its_variants(bool hasNet, int group)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            using (var first = new GameRun(folder.FullName)) first.AcceptPrivacyPolicy();
            var settings = new XElement("settings", new XElement("server", new XAttribute("address", "http://localhost:9/parse/")));
            using var run = new GameRun(folder.FullName, settings, prepare: host => host.Provide<Engine.Device>(new Laptop(hasNet)));
            run.Test.Seconds(1);
            var tests = $$"""{"enabled":true,"tests":[{{Test(4, groupForAll: 3)}}]}""";
            Groups.UpdateFeaturesGroupsData(ABFeatureTestingConfig.Parse(Json.ParseObject(tests)!));
            Assert.Equal(group, Groups.GetABGroup(4));
        }
        finally
        {
            folder.Delete(true);
        }
    }

    sealed class Laptop(bool hasNet) : Engine.Device
    {
        public override bool IsOnline => hasNet;
    }

    static GameRun Start()
    {
        var run = new GameRun();
        run.Test.Host.Clock.UtcNow = static () => Now;
        run.AcceptPrivacyPolicy();
        return run;
    }

    static string Test(int id, int groups = 2, string endTime = "", long version = 0, int groupForAll = -1) =>
        FormattableString.Invariant($$"""{"name":"t","id":{{id}},"groups":{{groups}},"onlyForNewUsers":true,"versionsAndroid":[{{(version > 0 ? version : BuildConfig.VersionInt)}}],"startTime":"2026/01/01 00:00:00","endTime":"{{endTime}}","groupForAll":{{groupForAll}}}""");
}
