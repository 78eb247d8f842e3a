namespace Loc.Bot;

/// <summary>
/// Lets a hand without sense loose on the whole game, in a level of its own or a random one, and looks whether it can still be played on.
/// </summary>
public static class Wander
{
    const int Rounds = 5, ActsInRound = 40;

    /// <summary>Seconds in which a hasty player has always come to his next move.</summary>
    const float Patience = 150;

    /// <summary>What went wrong, or null.</summary>
    public static string? Play(int number)
    {
        string? fault = null;
        using var host = new Host(number);
        host.Logged += entry =>
        {
            if (entry.Kind is LogKind.Exception or LogKind.Error)
                fault ??= $"{entry.Text}\n{(entry.Stack == "" ? Environment.StackTrace : entry.Stack)}";
        };
        try
        {
            Begin(number);
            var hand = new Wanderer(host, number);
            for (var round = 0; round < Rounds && fault == null; round++)
            {
                if (!hand.PlaysOn(Patience)) fault ??= $"It stands still in round {round}: {Describe()}";
                hand.Wander(ActsInRound);
            }
        }
        catch (Exception exception)
        {
            fault ??= exception.ToString();
        }
        return fault;
    }

    static void Begin(int number)
    {
        Main.Start();
        App.Models.ResolverGDPR.OnAcceptPPHandler();
        var levels = App.Models.Map.GetLocations();
        // After the last level there is nothing to play on with.
        var level = levels[new Random(number).Next(levels.Count - Rounds)];
        (App.Models.MapProgressManager.MaxDoneLevel, App.Models.MapProgressManager.LastUnlockedLevel) = (level.Number - 1, level.Number - 1);
        foreach (var booster in App.Models.User.Boosters) booster.Count.Value = 3;
        if (number % 2 == 0)
        {
            var random = new DBLevelData(null) { LevelNum = level.Number, ConfigData = RandomLevel.Create(number) };
            level = new() { Id = level.Id, Number = level.Number, LevelData = random };
        }
        App.Controllers.Locations.Play(level);
    }

    static string Describe()
    {
        var (screen, dialog) = (UIManager.ScreenManager.CurrentScreen, UIManager.DialogManager.TopDialog);
        var text = $"{screen?.GetType().Name} {screen?.Phase}, {dialog?.GetType().Name} {dialog?.Phase}";
        return App.Location is { } level
            ? $"{text}, level {level.Model.LocationData?.Number} {level.State}, {level.Queue?.Count} commands, "
                + $"busy {level.Queue?.IsQueueBusy()}, {level.Model.Progress.Turns.Value} moves left"
            : $"{text}, {App.Models.MapProgressManager.MaxDoneLevel} levels done";
    }
}
