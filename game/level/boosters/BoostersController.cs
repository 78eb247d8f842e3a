using Loc.Commands.Boosters;

/// <summary>Leads a booster from its button to the board and back.</summary>
public sealed class BoostersController
{
    /// <summary>A lent booster is taken up a moment later, when its tutorial has gone.</summary>
    const float TipsDelay = .1f;

    UseBoosterDialog? useBoosterDialog;

    static IReadOnlyList<BoosterData> Boosters => App.Models.User.Boosters;

    /// <summary>Raised when a booster of the player's own has done its work on the board.</summary>
    public event Action<Point, BoosterType>? OnUseBooster;

    /// <summary>The board shows what the booster may be used on.</summary>
    public void StartUseBooster() => App.Location!.StartUseBooster();

    public void FinishUseBooster()
    {
        if (App.Location is { State: LocState.UseBooster } level) level.FinishUseBooster();
    }

    /// <summary>The player has pressed the booster's button: takes the booster up, puts it back, or offers one for sale.</summary>
    /// <returns>False when nothing can be done now.</returns>
    public bool PrepateToUseBooster(BoosterData booster)
    {
        if (App.Location is not { } level || level.Queue.IsQueueBusy()) return false;
        if (level.State == LocState.UseBooster) return TryCancel(booster);
        // The characters of the last booster are still leaving.
        if (level.State != LocState.Play || useBoosterDialog.Exists() || Boosters.Any(static other => other.IsSelected)) return false;
        if (booster.Charges <= 0)
        {
            OnPressAddButton(booster);
            return true;
        }
        level.Model.SelectedBooster = booster.Type;
        if (booster.IsTipsBooster) level.DelayedActionInvoker.AddDelayedAction(StartUseBooster, TipsDelay);
        else
        {
            useBoosterDialog = UIManager.OpenDialog<UseBoosterDialog>();
            useBoosterDialog.Initialize(booster.Type);
        }
        booster.Select();
        booster.UseInTipsInvoke();
        return true;
    }

    /// <summary>Offers the booster for diamonds.</summary>
    public void OnPressAddButton(BoosterData booster)
    {
        if (App.Location is not { State: LocState.Play } level || level.Queue.IsQueueBusy()) return;
        UIManager.OpenDialog<BuyBoosterDialog, AnimateTransition>().Initialize(App.Models.BoosterStore.GetItemByBoosterType(booster.Type)!);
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
        App.Models.User.GetBoosterData(type)!.UseInTipsInvoke();
        level.View.HideSelection();
        level.Queue.ExecuteSimultaniously(command, StepQueuePriority.Automatch);
        level.StopUseBoosterAnimation();
    }

    /// <summary>Each level begins with all boosters put back, however the last one ended.</summary>
    public void SetupBoostersVisibility(LocationData data)
    {
        foreach (var booster in Boosters)
        {
            booster.PutBack();
            booster.SetBoosterAvailable(data);
        }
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

    /// <summary>The lesson of this number, if the level has it.</summary>
    public LevelTipBoosterMaper? GetTipBooster(int levelNumber, int tipBoosterId) =>
        BoosterData.TipsBoosterMap.FirstOrDefault(lesson => lesson.LevelNum == levelNumber && lesson.TipBoosterId == tipBoosterId);

    /// <summary>A second press on the same button puts the booster back, as long as it has not been used.</summary>
    bool TryCancel(BoosterData booster)
    {
        if (!useBoosterDialog.Exists() || useBoosterDialog.ContextData != booster.Type || useBoosterDialog.IsUsingBooster) return false;
        useBoosterDialog.Close();
        FinishUseBooster();
        return true;
    }

    void OnBoosterUsed(Point point, BoosterType type)
    {
        var booster = App.Models.User.GetBoosterData(type)!;
        var isLent = booster.IsTipsBooster;
        booster.UseBooster();
        if (isLent) FinishUseBooster();
        else OnUseBooster.SafeInvoke(point, type);
        if (App.Location is not { } level) return;
        level.Model.Progress.OnBoosterUsed(type);
        Report(type, level.Model.LocationData.Number);
    }

    static void Report(BoosterType type, int level)
    {
        var name = type switch
        {
            BoosterType.HummerBooster => "BoosterStick",
            BoosterType.BombBooster => "BoosterArea",
            _ => "BoosterColor",
        };
        var statistics = App.Controllers.StatisticController;
        statistics.LogEvent(name, new() { ["level"] = level, ["mode"] = 1 });
        statistics.LogEvent("booster_used");
    }
}
