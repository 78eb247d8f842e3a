using System.Diagnostics;
using System.Globalization;
using Tests.Dialogs;

namespace Tests.Shell;

/// <summary>
/// Kills a game that wins levels, opens gifts and buys boosters, and looks whether the next start has all that the player was shown.
/// </summary>
public sealed class KillTests : IDisposable
{
    const string Order = "PLAY_UNTIL_KILLED_IN", Count = "KILLS";
    const int HammerPrice = 600;

    /// <summary>A few in passing; after a change in how things are kept, set the variable to some hundred.</summary>
    static readonly int Kills = int.Parse(Environment.GetEnvironmentVariable(Count) ?? "3", CultureInfo.InvariantCulture);

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>What the player owns in diamonds, at prices that a purchase leaves as they are, and the levels won with their stars.</summary>
    readonly record struct Belongings(int Worth, int Levels, int Stars)
    {
        public static Belongings Now
        {
            get
            {
                var user = App.Models.User;
                var boosters = user.Boosters.Sum(booster =>
                    booster.Count.Value * (App.Models.BoosterStore.GetItemByBoosterType(booster.Type)?.Price.Value ?? 0));
                return new(user.Coins.TotalCount + boosters, App.SaveData.MaxDoneLevel.Value, App.SaveData.GetTotalStarsCount());
            }
        }

        public static Belongings Read(string line)
        {
            var numbers = line.Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture)).ToList();
            return new(numbers[0], numbers[1], numbers[2]);
        }

        public bool Holds(Belongings other) => Worth >= other.Worth && Levels >= other.Levels && Stars >= other.Stars;

        public override string ToString() => $"{Worth} {Levels} {Stars}";
    }

    [Fact]
    public void Whatever_the_player_was_shown_outlives_a_kill()
    {
        if (Environment.GetEnvironmentVariable(Order) is { } ordered) Play(ordered);
        var chance = new Random();
        for (var kill = 0; kill < Kills; kill++)
        {
            var shown = PlayUntilKilled(chance.Next(1500));
            using var run = new GameRun(folder);
            Assert.True(Belongings.Now.Holds(shown), $"Kill {kill}: {shown} was shown, and {Belongings.Now} is left.");
        }
    }

    public void Dispose() => Directory.Delete(folder, true);

    static string Diary(string folder) => Path.Combine(folder, "shown");

    /// <summary>Returns the most that was seen on the screen.</summary>
    Belongings PlayUntilKilled(int milliseconds)
    {
        File.Delete(Diary(folder));
        var order = new ProcessStartInfo(Environment.ProcessPath!,
            ["-class", typeof(KillTests).FullName!]) { Environment = { [Order] = folder }, RedirectStandardOutput = true };
        using (var game = Process.Start(order)!)
        {
            while (!File.Exists(Diary(folder)) && !game.HasExited) Thread.Sleep(5);
            Thread.Sleep(milliseconds);
            Assert.False(game.HasExited, "The game ended by itself.");
            game.Kill();
            game.WaitForExit();
        }
        return File.ReadLines(Diary(folder)).Select(Belongings.Read)
            .Aggregate(default(Belongings), static (most, next) => next.Holds(most) ? next : most);
    }

    /// <summary>This program is also the game that is killed, when it is started with the order to play.</summary>
    static void Play(string folder)
    {
        using var run = new GameRun(folder);
        var now = DateTime.UtcNow;
        run.Test.Host.Clock.UtcNow = () => now;
        var shown = default(Belongings);
        _ = new SceneObject("Witness").Add(new Witness(() =>
        {
            if (shown == Belongings.Now) return;
            shown = Belongings.Now;
            File.AppendAllText(Diary(folder), $"{shown}\n");
        }));
        run.AcceptPrivacyPolicy();
        run.Test.Until(() => App.GameEventsManager.LevelUpEvent.IsValid);
        while (true)
        {
            now = now.AddDays(1);
            Win(App.SaveData.MaxDoneLevel.Value % 400 + 1);
            OpenDailyGift(run.Test);
            OpenChest(run.Test);
            BuyHammer(run.Test);
        }
    }

    /// <summary>Sees the end of every step, like the player.</summary>
    sealed class Witness(Action look) : Component
    {
        protected override void OnLateUpdate() => look();
    }

    static void Win(int level)
    {
        var location = new LocationData { Id = level, Number = level, LevelData = new DBLevelData((IHubData?)null) { LevelNum = level } };
        App.Controllers.Locations.Complete(new() { Location = location, Win = true, Stars = 3, Score = 900 });
    }

    static void OpenDailyGift(TestHost test)
    {
        UIManager.OpenDialog<SmartDailyBonusDialog>().Initialize(App.Models.Map.NextBonusDay);
        Finish(test, "okButton");
    }

    static void OpenChest(TestHost test)
    {
        var progress = App.GameEventsManager.LevelUpEvent.Progress!;
        progress.ClearEvent();
        progress.ShowChest(0, 0);
        progress.ShowKey(0, true);
        progress.AppearKey(5);
        progress.MarkChestGained();
        UIManager.OpenDialog<LevelUpDialog>().Initialize(LevelUpDialogState.OpenChest);
        test.Press("continueButton");
        Finish(test, "collectButton");
    }

    static void BuyHammer(TestHost test)
    {
        if (App.Models.User.Coins.TotalCount < HammerPrice) return;
        UIManager.OpenDialog<BuyBoosterDialog>().Initialize(App.Models.BoosterStore.GetItemByBoosterType(BoosterType.HummerBooster)!);
        Finish(test, "buyButton");
    }

    static void Finish(TestHost test, string button)
    {
        test.Press(button);
        test.Until(() => !UIManager.DialogManager.DialogsShown, 30);
    }
}
