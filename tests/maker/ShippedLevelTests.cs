using System.Xml.Linq;
using Redactor.Restrictions;

namespace Tests;

public class ShippedLevelTests
{
    [Fact]
    public void All_levels_of_the_game_keep_the_rules()
    {
        using var test = new TestHost();
        var hub = new LevelsMapHubData("Production");
        hub.InitLevelsFromXML(XDocument.Load(new Content().Find("Levels/levels")!));
        var levels = hub.GetILevels();
        Assert.Equal(Enumerable.Range(1, AppConfig.LevelCount), levels.Select(level => level.LevelNum));
        var rules = new LevelRestrictions();
        Assert.Empty(levels.SelectMany(level =>
            rules.GetMessages(level.ConfigData).Concat(rules.GetHints(level.ConfigData)).Select(message => $"{level.Name}: {message}")));
        Assert.Empty(test.Log);
    }
}
