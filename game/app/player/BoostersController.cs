using Loc.Commands.Boosters;

/// <summary>What the player's boosters have to do with the level being shown or played.</summary>
public sealed class BoostersController
{
    static IReadOnlyList<BoosterData> Boosters => App.Models.User.Boosters;

    /// <summary>Raised when a booster has done its work on the board.</summary>
    public event Action<Point, BoosterType>? OnUseBooster;

    /// <summary>The board shows what the booster may be used on.</summary>
    public void StartUseBooster() => App.Location!.StartUseBooster();

    public void FinishUseBooster()
    {
        if (App.Location is { State: LocState.UseBooster } level) level.FinishUseBooster();
    }

    /// <summary>Uses the booster on a cell of the level that is being played. It is spent when its work is done.</summary>
    public void UseBooster(Point point, BoosterType type)
    {
        var level = App.Location!;
        BaseBoosterCommand? command = type switch
        {
            BoosterType.HummerBooster => new HummerBoosterCommand(point, OnBoosterUsed),
            BoosterType.BombBooster => new BombBoosterCommand(point, OnBoosterUsed),
            BoosterType.ColorBooster => new ColorBoosterCommand(point, OnBoosterUsed),
            _ => null,
        };
        if (command == null) return;
        level.View.HideSelection();
        level.Queue.ExecuteSimultaniously(command, StepQueuePriority.Automatch);
        level.StopUseBoosterAnimation();
    }

    public void SetupBoostersVisibility(LocationData data)
    {
        foreach (var booster in Boosters) booster.SetBoosterAvailable(data);
    }

    public void SetupBoostersVisibilityOnMap(int levelNumber)
    {
        foreach (var booster in Boosters) booster.SetBoosterAvailableOnMap(levelNumber);
    }

    public void SetAllBoostersEnabled(bool enabled)
    {
        foreach (var booster in Boosters) booster.Enabled.Value = enabled;
    }

    public void SetBoosterEnabled(BoosterType type, bool enabled)
    {
        if (App.Models.User.GetBoosterData(type) is { } booster) booster.Enabled.Value = enabled;
    }

    void OnBoosterUsed(Point point, BoosterType type)
    {
        App.Models.User.GetBoosterData(type)!.UseBooster();
        App.Location?.Model.Progress.OnBoosterUsed(type);
        OnUseBooster?.Invoke(point, type);
        App.Controllers.StatisticController.LogEvent("booster_used", new() { ["type"] = type.ToString() });
    }
}
