using System.Globalization;
using Tests.Shell;

namespace Tests.Road;

/// <summary>Somebody clicks and swipes about, anywhere on the way between the title view and the last level.</summary>
public sealed class RandomClickTests
{
    const string Count = "CLICKS";
    const int ClicksOfOne = 1000;

    /// <summary>A few in every run of the tests; the variable asks for more.</summary>
    static int Clicks => int.Parse(Environment.GetEnvironmentVariable(Count) ?? "4000", CultureInfo.InvariantCulture);

    [Fact]
    public void No_click_brings_the_game_to_an_error() =>
        Assert.Empty(
            Enumerable.Range(1, Clicks / ClicksOfOne).AsParallel()
                .Select(static seed => ClickAround(seed) is { } fault ? $"Player {seed}: {fault}" : null).OfType<string>());

    /// <summary>Returns the first line that says what went wrong.</summary>
    static string? ClickAround(int seed)
    {
        using var run = new GameRun();
        var (test, random, finger) = (run.Test, new Random(seed), new Finger(run.Test.Host));
        run.AcceptPrivacyPolicy();
        var done = seed % 4 == 0 ? 0 : random.Next(AppConfig.LevelCount + 1);
        (App.Models.MapProgressManager.MaxDoneLevel, App.Models.MapProgressManager.LastUnlockedLevel) =
            (done, Math.Min(done + 1, AppConfig.LevelCount));
        for (var click = 0; click < ClicksOfOne; click++)
        {
            var place = SomePlace(test.Host, random);
            finger.Press(place.X, place.Y);
            if (random.Next(3) == 0) finger.Move(place.X + random.Next(-200, 200), place.Y + random.Next(-200, 200));
            finger.Release();
            test.Steps(random.Next(1, 60));
            if (test.Log.FindAll(static entry => entry.Kind is LogKind.Error or LogKind.Exception) is [var fault, ..])
                return $"after {click} clicks, {fault.Text}\n{fault.Stack}";
        }
        return null;
    }

    /// <summary>Mostly what can be used, and now and then anywhere.</summary>
    static Vector2 SomePlace(Host host, Random random)
    {
        var buttons = (UIManager.GetCurrentTopView()?.Object.AllBelow<Button>() ?? []).Where(static button => button.IsUsable).ToList();
        return buttons.Count > 0 && random.Next(2) > 0
            ? buttons[random.Next(buttons.Count)].Object.WorldPosition
            : (new Vector2(random.NextSingle(), random.NextSingle()) - new Vector2(.5f)) * host.Screen.Size;
    }
}
