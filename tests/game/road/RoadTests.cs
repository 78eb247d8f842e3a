using Tests.Dialogs;
using Tests.Shell;

namespace Tests.Road;

/// <summary>The way of a new player, who has nothing but a pointer.</summary>
public sealed class RoadTests : IDisposable
{
    const int PowerCuts = 12;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void From_the_first_start_through_three_levels_and_back_again()
    {
        Progress before;
        using (var run = new GameRun(folder))
        {
            PlayThreeLevels(run.Test);
            before = Progress.Read();
        }
        Assert.Equal(new(1, 1, 3, 600), before with { Stars = 3 });
        using var next = new GameRun(folder);
        Assert.Equal(before, Progress.Read());
        next.Test.Press("playButton");
        next.Test.Until(() => UIManager.ScreenManager.CurrentScreen is LevelMapScreen { Phase: ViewPhase.Shown } && UIManager.loadingScreen == null);
        next.Test.Press(((LevelMapScreen)UIManager.ScreenManager.CurrentScreen!).LevelsMap.GetLevel(2)!.Object.Get<Button>()!);
        next.Test.Until(() => UIManager.DialogManager.TopDialog is PreLevelDialog { ContextData.Number: 2 });
    }

    [Fact]
    public void Whenever_the_power_fails_only_the_running_level_is_lost()
    {
        var seed = Environment.TickCount;
        var chance = new Random(seed);
        var cuts = new List<(string Folder, Progress Progress)>();
        using (var run = new GameRun(folder))
        {
            new SceneObject("Power").Add(new Power(() =>
            {
                if (chance.NextDouble() < .01) cuts.Add((CopyFiles(cuts.Count), Progress.Read()));
            }));
            PlayThreeLevels(run.Test);
        }
        foreach (var (copy, progress) in cuts.OrderBy(_ => chance.Next()).Take(PowerCuts))
        {
            using var next = new GameRun(copy);
            Assert.True(Progress.Read().Holds(progress), $"{Progress.Read()} is left of {progress}, with the seed {seed}.");
            next.Test.Until(() => UIManager.ScreenManager.CurrentScreen is HomeScreen { Phase: ViewPhase.Shown });
        }
    }

    /// <summary>Wins the first, loses the second, and buys more moves for it the next time.</summary>
    static void PlayThreeLevels(TestHost test)
    {
        var player = new Player(test);
        test.Press("template");
        test.Press("playButton");
        test.Press("nextButton");
        while (UIManager.ScreenManager.CurrentScreen is PrehistoryScreen && UIManager.loadingScreen == null) test.Press("nextButton");

        Assert.IsType<CompleteLevelDialog>(player.Play());
        test.Press("nextButton");
        test.Press("playButton");

        Assert.IsType<PrefailDialog>(player.Play(moves: 2));
        test.Press("exitButton");
        test.Press("buttonExit");
        test.Press("retryButton");
        test.Press("playButton");

        Assert.IsType<PrefailDialog>(player.Play(moves: 1));
        test.Press("addMovesButton");
        test.Until(() => App.Location!.Model.Completion.Data.Value == 5);
        Assert.IsType<PrefailDialog>(player.Play(moves: 1));
    }

    string CopyFiles(int number)
    {
        var copy = Directory.CreateDirectory(Path.Combine(folder, $"{number}")).FullName;
        foreach (var file in Directory.GetFiles(folder))
            try
            {
                File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
            }
            catch (FileNotFoundException)
            {
                // It has just taken the place of an older one.
            }
        return copy;
    }

    /// <summary>What a player would miss.</summary>
    readonly record struct Progress(int Won, int Lost, int Stars, int Diamonds)
    {
        public static Progress Read() =>
            new(App.Models.MapProgressManager.MaxDoneLevel, App.SaveData.GetLosesCount(2), App.SaveData.GetTotalStarsCount(),
                App.Models.User.Coins.TotalCount);

        /// <summary>Diamonds that were just spent may be there again.</summary>
        public bool Holds(Progress other) => Won == other.Won && Lost == other.Lost && Stars == other.Stars && Diamonds >= other.Diamonds;
    }

    sealed class Power(Action inEachStep) : Component
    {
        protected override void OnUpdate() => inEachStep();
    }
}
