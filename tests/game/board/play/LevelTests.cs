using Loc.Bot;

namespace Tests;

/// <summary>One small level for each kind of element, cell and goal.</summary>
public class LevelTests
{
    public static TheoryData<string> Levels =>
    [
        .. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "levels"), "*.json")
            .Select(file => Path.GetFileNameWithoutExtension(file)).Order(),
    ];

    [Theory]
    [MemberData(nameof(Levels))]
    public void Every_kind_of_level_can_be_won(string name)
    {
        var log = new List<LogEntry>();
        var hasWon = false;
        for (var seed = 0; seed < 20 && !hasWon; seed++)
        {
            var config = LevelConfigText.Read(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "levels", name + ".json")));
            using var game = new BotGame(config, seed, BotSkill.Expert, log.Add);
            hasWon = game.Play().HasWon;
        }
        Assert.DoesNotContain(log, entry => entry.Kind is LogKind.Exception or LogKind.Error);
        Assert.True(hasWon);
    }
}
