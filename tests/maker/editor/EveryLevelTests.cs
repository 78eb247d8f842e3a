using Loc.Bot;
using Redactor;

namespace Tests.Editor;

public sealed class EveryLevelTests
{
    [Fact]
    public void Each_level_can_be_changed_saved_loaded_and_played()
    {
        var folder = Directory.CreateTempSubdirectory("levels").FullName;
        try
        {
            foreach (var file in Directory.GetFiles(LevelFiles.Find(), "*.txt")) File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
            var loaded = new List<LevelConfigData>();
            using (new TestHost())
                for (var number = 1; number <= AppConfig.LevelCount; number++) loaded.Add(ChangeAndLoad(new(folder), number));
            Assert.Empty(
                loaded.AsParallel()
                    .Select(static (level, place) => Play(level) is { } fault ? $"level {place + 1}: {fault}" : null).OfType<string>());
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Puts a bomb in the place of the first plain sweet, or wherever one fits.</summary>
    static LevelConfigData ChangeAndLoad(LevelFiles files, int number)
    {
        var level = Load(files, number);
        var before = Text(level.ConfigData);
        App.Redactor.Models.ActiveLevel = level.ConfigData;
        var grid = level.ConfigData.Grid;
        for (var cell = 0; cell < grid.SizeX * grid.SizeY && Text(level.ConfigData) == before; cell++)
            new ElementTool(ElementType.FlyBomb).Apply(grid[cell % grid.SizeX, cell / grid.SizeX]);
        var changed = Text(level.ConfigData);
        Assert.NotEqual(before, changed);
        files.Save(level, "", Assert.Null);
        var stored = Load(files, number).ConfigData;
        Assert.Equal(changed, Text(stored));
        return stored;
    }

    static EditorLevelData Load(LevelFiles files, int number)
    {
        var level = new EditorLevelData(new("levels")) { LevelID = number, LevelNum = number };
        files.GetOne(level, Assert.Null);
        return level;
    }

    static string Text(LevelConfigData level) => LevelWriter.Write(level, "Any.");

    static string? Play(LevelConfigData level)
    {
        var faults = new List<string>();
        using var game = new BotGame(level, seed: 1, log: entry =>
        {
            if (entry.Kind == LogKind.Error) faults.Add(entry.Text);
        });
        game.Play();
        return faults.FirstOrDefault();
    }
}
