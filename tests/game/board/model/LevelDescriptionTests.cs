using System.Text.Json.Nodes;
using System.Xml.Linq;
using Loc.Bot;

namespace Tests.Board;

public sealed class LevelDescriptionTests
{
    const string DefaultCell =
        """{"T":0,"LR":{"Match":{"E":1,"HP":0,"C":0,"RC":true,"Gravity":0,"D":0,"CET":0,"P":{},"IsComplexElement":false}},"DC":{}}""";

    [Fact]
    public void A_level_is_written_as_the_level_service_reads_it()
    {
        var level = JsonNode.Parse(LevelConfigText.Write(LevelConfigText.GetDefaultLevel()))!;
        Assert.Equal(DefaultCell, level["GRD"]!["CLS"]![0]!.ToJsonString());
        Assert.Equal("""{"R":false,"EC":[true,true,true,true,true,true,false]}""", level["CS"]!.ToJsonString());
        Assert.Equal("""{"TC":null}""", level["ST"]!.ToJsonString());
        Assert.Equal("CS ST GD GRD GL S M TRM DF ABT", string.Join(' ', level.AsObject().Select(member => member.Key)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_level_survives_writing_and_reading(bool packed)
    {
        using var test = new TestHost();
        var config = LevelConfigText.GetDefaultLevel();
        config.Grid[2, 1].SetLayerData(Layer.Blocker, new() { Element = ElementType.BlockerLock, Hp = 2 });
        config.Grid[3, 1].SetLayerData(Layer.Match, new() { Element = ElementType.Random, Probabilities = { [ElementType.RowBomb] = 3 } });
        config.SetSize(9, 7);
        var again = LevelConfigText.Read(LevelConfigText.Write(config, packed));
        Assert.Equal(LevelConfigText.Write(config), LevelConfigText.Write(again));
        Assert.Empty(test.Log);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("""{"GRD":{"SX":3,"SY":3,"CLS":[]}}""")]
    [InlineData("""{"GRD":{"SX":-1,"SY":-1,"CLS":[null]}}""")]
    [InlineData("#ZipCompressed#H4sI")]
    public void A_level_that_cannot_be_read_becomes_a_plain_one_that_can_be_won(string text)
    {
        using var test = new TestHost();
        var level = ReadPack(text).GetILevels()[0];
        Assert.Equal((7, new Point(8, 8)), (level.LevelNum, level.ConfigData.GetSize()));
        Assert.NotEmpty(level.ConfigData.Goals.Tasks);
        Assert.Contains(test.Log, entry => entry.Kind == LogKind.Error);
    }

    [Theory]
    [InlineData("goal", false)]
    [InlineData("piece", false)]
    [InlineData("nothing", true)]
    public void Colours_are_drawn_anew_only_where_nothing_names_one_and_only_moves_limit_a_level(string named, bool drawn)
    {
        using var test = new TestHost();
        var config = LevelConfigText.GetDefaultLevel();
        config.Goals.Tasks.Clear();
        config.Goals.Tasks.Add(named == "goal" ? new() { Color = 6, Count = 10 } : new() { Element = ElementType.AreaBomb });
        if (named == "piece") config.Grid[2, 1].SetLayerData(Layer.Match, new() { Element = ElementType.Form, Color = 6 });
        (config.Colors.Randomize, config.Goals.Completion) = (true, CompletionType.Timed);
        var read = LevelConfigText.Read(LevelConfigText.Write(config));
        Assert.Equal((drawn, CompletionType.TurnBased), (read.Colors.Randomize, read.Goals.Completion));
        Assert.Contains(test.Log, entry => entry.Text.Contains("limited by time"));
    }

    [Theory]
    [InlineData(Layer.Match)]
    [InlineData(Layer.Fore)]
    public void An_empty_entry_is_a_hole(Layer layer)
    {
        using var test = new TestHost();
        var config = LevelConfigText.GetDefaultLevel();
        config.Grid[2, 1].Layers[layer] = new();
        var level = LevelStart.Build(LevelConfigText.Read(LevelConfigText.Write(config)))!;
        test.Seconds(3);
        Assert.Equal((true, null), (level.Grid.IsEmpty(new(2, 6)), level.Grid[new(2, 6)]));
    }

    /// <summary>Each bomb that falls in would bring down the next.</summary>
    [Theory]
    [InlineData(ElementType.AreaBomb)]
    [InlineData(ElementType.FlyBomb)]
    public void A_level_that_lets_in_bombs_without_end_comes_to_rest(ElementType bomb)
    {
        var config = LevelConfigText.GetDefaultLevel();
        config.SpawnTypes.TryMargeWithDefaultList().Add(new() { Type = bomb, IsActive = true, MaxMoves = 1 });
        for (var seed = 0; seed < 3; seed++)
        {
            using var game = new BotGame(config, seed);
            game.Play();
        }
    }

    [Fact]
    public void Whatever_the_damage_the_level_can_be_played_to_its_end()
    {
        for (var seed = 0; seed < 50; seed++)
        {
            using var test = new TestHost();
            var config = ReadPack(DamagedLevels.Make(seed)).GetILevels()[0].ConfigData;
            var log = new List<LogEntry>();
            using var game = new BotGame(config, seed, BotSkill.BestHint, log.Add);
            game.Play();
            Assert.DoesNotContain(log, entry => entry.Kind is LogKind.Exception or LogKind.Error);
        }
    }

    [Fact]
    public void The_hub_walks_its_own_levels_only()
    {
        var (hub, other) = (ReadPack("{}", "{}"), ReadPack("{}"));
        var levels = hub.GetILevels();
        Assert.Equal((levels[1], null), (hub.GetNextLevel(levels[0]), hub.GetNextLevel(levels[1])));
        Assert.Equal((levels[0], null), (hub.GetPreviosLevel(levels[1]), hub.GetPreviosLevel(levels[0])));
        Assert.Null(hub.GetNextLevel(other.GetILevels()[0]));
        Assert.Equal((3, -1), (hub.GetLevelVersion(7), hub.GetLevelVersion(99)));
    }

    [Fact]
    public void A_damaged_pack_leaves_the_hub_as_it_was()
    {
        var hub = ReadPack("{}");
        Assert.ThrowsAny<Exception>(() => hub.InitLevelsFromXML(XDocument.Parse("""<data><level num="x"/></data>""")));
        Assert.ThrowsAny<Exception>(() => hub.InitLevelsFromXML(XDocument.Parse("<levels/>")));
        Assert.Single(hub.locations);
    }

    static LevelsMapHubData ReadPack(params string[] texts)
    {
        var hub = new LevelsMapHubData("Production");
        hub.InitLevelsFromXML(new(new XElement("data", texts.Select((text, i) =>
            new XElement("level", new XAttribute("levelId", i), new XAttribute("num", 7 + i), new XAttribute("version", 3), text)))));
        return hub;
    }
}
