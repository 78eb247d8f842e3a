using Loc.Commands.Boosters;

namespace Loc.Bot;

/// <summary>A booster in a bot's hand, which costs nothing.</summary>
static class BotBooster
{
    static readonly BoosterType[] types = [BoosterType.HummerBooster, BoosterType.BombBooster, BoosterType.ColorBooster];

    /// <summary>Uses any booster anywhere; false when the chosen one fits nowhere.</summary>
    public static bool Use(Location level, Random choice)
    {
        var type = types[choice.Next(types.Length)];
        level.Model.SelectedBooster = type;
        var targets = level.Grid.GetAllElements().FindAll(static element => element.Input is { Enabled: true, CanUseBooster: true });
        if (targets.Count == 0) return false;
        var point = targets[choice.Next(targets.Count)].Point;
        level.StartUseBooster();
        level.Queue.ExecuteSimultaniously(type switch
        {
            BoosterType.HummerBooster => new HummerBoosterCommand(point, PutDown),
            BoosterType.BombBooster => new BombBoosterCommand(point, PutDown),
            _ => new ColorBoosterCommand(point, PutDown),
        }, StepQueuePriority.Automatch);
        return true;

        // The characters of a booster take their time to leave, while the board goes on.
        void PutDown(Point at, BoosterType used) => level.DelayedActionInvoker.AddDelayedAction(level.FinishUseBooster, (float)choice.NextDouble());
    }
}
