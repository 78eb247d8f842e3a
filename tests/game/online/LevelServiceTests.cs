using System.Xml.Linq;

namespace Tests.Online;

/// <summary>The makers' level service, which only the real server has.</summary>
public class LevelServiceTests
{
    static readonly string? Server = Environment.GetEnvironmentVariable("QUORRA_SERVER"), Code = Environment.GetEnvironmentVariable("ACCESS_CODE");

    [Fact]
    public async Task Levels_are_kept_for_each_maker_and_the_players_levels_need_the_code()
    {
        Assert.SkipWhen(Server == null, "No real server runs. server/check starts one.");
        using var client = new HttpClient();
        var level = "{\"name\":\"<b>&\"}";
        var first = (string?)(await Ask("save", "ann", ("levelNum", "7"), ("isPrivate", "1"), ("levelXML", level))).Attribute("levelId");
        var second = (string?)(await Ask("save", "ann", ("levelNum", "3"), ("isPrivate", "1"), ("levelXML", "second"))).Attribute("levelId");
        Assert.Equal(first,
            (string?)(await Ask("save", "ann", ("levelNum", "7"), ("isPrivate", "1"), ("levelXML", level + "!"), ("levelId", first!))).Attribute("levelId"));
        Assert.Equal(level + "!", (await Ask("getOne", "ann", ("levelId", first!))).Element("levelVal")!.Value);
        Assert.Equal(["3", "7"],
            (await Ask("getAll", "ann", ("isPrivate", "1"))).Elements().Select(static entry => (string?)entry.Attribute("levelNum")));
        var page = await Ask("getAll", "ann", ("isPrivate", "1"), ("pageNum", "2"), ("levelsPerPage", "1"));
        Assert.Equal(("2", "7"), ((string?)page.Attribute("count"), (string?)Assert.Single(page.Elements()).Attribute("levelNum")));
        await Ask("removeOne", "ann", ("levelId", second!));
        Assert.Single((await Ask("getAll", "ann", ("isPrivate", "1"))).Elements());
        Assert.NotNull(
            (await Ask("save", "ann", ("levelNum", "3"), ("isPrivate", "1"), ("levelXML", "second"), ("levelId", second!))).Attribute("levelId"));
        Assert.Empty((await Ask("getAll", "ann", ("isPrivate", "0"))).Elements());

        // However many save at once, each new level has an id of its own, and one that was there keeps its id.
        var made = await Task.WhenAll(Enumerable.Range(1, 30).Select(number => Ask("save", "bob", ("levelNum", $"{number}"), ("levelXML", level))));
        Assert.Equal(30, made.Select(static answer => (string?)answer.Attribute("levelId")).OfType<string>().Distinct().Count());
        var saved = await Task.WhenAll(
            Enumerable.Range(1, 30).Select(number => Ask("save", "bob", ("levelNum", $"{number}"), ("levelXML", level), ("levelId", "1"))));
        Assert.All(saved, static answer => Assert.Equal("1", (string?)answer.Attribute("levelId")));

        (string, string)[] published = [("levelNum", "1"), ("levelXML", level)];
        Assert.Equal("error", (string?)(await Ask("save", "production", published)).Attribute("status"));
        Assert.Equal("Incorrect password!", (string?)(await Ask("save", "production", [.. published, ("accessCode", "é123")])).Attribute("msg"));
        Assert.Equal("1", (string?)(await Ask("save", "production", [.. published, ("accessCode", Code!)])).Attribute("levelId"));
        Assert.Equal("error", (string?)(await Ask("removeOne", "production", ("levelId", "1"))).Attribute("status"));
        Assert.Equal("error", (string?)(await Ask("getAll", "../production", ("isPrivate", "0"))).Attribute("status"));
        // XML can't carry it, and the whole list would be lost to its maker.
        Assert.Equal("error", (string?)(await Ask("save", "ann", ("levelNum", "4"), ("levelXML", level + '\x1'))).Attribute("status"));

        async Task<XElement> Ask(string type, string user, params (string Name, string Value)[] fields)
        {
            var form = new FormUrlEncodedContent(
                [new("userId", user), new("gameId", "1"), .. fields.Select(static field => new KeyValuePair<string, string>(field.Name, field.Value))]);
            using var answer = await client.PostAsync(new Uri(new(Server!), $"/dev/index.php?action=levels&type={type}"), form);
            return XElement.Parse(await answer.Content.ReadAsStringAsync());
        }
    }
}
