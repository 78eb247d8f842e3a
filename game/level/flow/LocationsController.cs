/// <summary>Takes a level from the player's choice to its applied result.</summary>
public sealed class LocationsController : LevelFlow
{
    /// <summary>Levels whose first win is reported by itself.</summary>
    static readonly int[] LogLevels = [10, 20, 30, 60, 100];
    const int LastTutorialLevel = 5;

    static StatisticController Statistics => App.Controllers.StatisticController;

    [Spare] public event Action? OnLocationPlayStarted;

    /// <summary>The level being played was just won for the first time. The win itself is kept already, so the progress doesn't tell.</summary>
    public bool IsFirstWin { get; private set; }

    /// <summary>Closes the curtain, behind which the level is built.</summary>
    public void Play(LocationData data)
    {
        App.Controllers.InitialStepController.OnLevelStart(data.Number);
        App.Controllers.LevelModeController.UpdateLevelMode();
        UIManager.ChangeScreen<LocationLoaderScreen>()?.Initialize(data);
        OnLocationPlayStarted.SafeInvoke();
    }

    [Spare] public void Restart(LocationData data) => Play(data);

    public override float HintTime
    {
        get => App.SaveData.HintTime.Value;
        set => App.SaveData.HintTime.Value = value;
    }

    public override bool HasBanner => AppConfig.BannerHeightPortion > 0 && !App.Models.User.IsPaidUser;

    public override void MeetPlayer(EventBus bus, int levelNumber)
    {
        App.Controllers.BoosterController.SetAllBoostersEnabled(true);
        FirstSteps.Watch(bus, levelNumber);
        bus.AddHandler<LevelSounds>();
    }

    public override void UseBooster(Point point, BoosterType type) => App.Controllers.BoosterController.UseBooster(point, type);

    /// <summary>Called when the board begins to play.</summary>
    public override void StartLevel(LocationData data)
    {
        IsFirstWin = false;
        App.Controllers.BoosterController.SetupBoostersVisibility(data);
        if (!data.IsEditor) App.Models.User.Lives.UseLive();
    }

    public override void KeepWin(CompleteLevelData data, Action announce)
    {
        Keep(data, data.Location.LevelData.LevelNum);
        Host.One<Settings>().Keep(announce);
    }

    /// <summary>
    /// Applies the result of the level that has just ended: progress, stars and score, losses, and what the server should know.
    /// It is on disk before it is shown, so nothing can take it away any more.
    /// </summary>
    public override void Complete(CompleteLevelData data)
    {
        var level = data.Location.LevelData.LevelNum;
        if (level == 1 && App.SaveData.LogFirstLaunchStep.Value == 4)
        {
            App.SaveData.LogFirstLaunchStep.Value = 5;
            Statistics.LogEvent("TutSt4");
        }
        if (data.Win) Win(data, level);
        else Lose(data, level);
        var board = App.Location;
        if (data.IsManualQuit && data.MovesSpent == 0) LevelExits.GoToMap();
        else
            Host.One<Settings>().Keep(() =>
            {
                if (App.Location == board)
                    board?.Queue.ExecuteSimultaniously(new ShowLevelCompletePreDialogCommand(data), StepQueuePriority.Automatch);
            });
    }

    public override void OnTutorialSwipe(int levelNumber) => App.Controllers.InitialStepController.OnTutorialSwipe(levelNumber);

    public override void OnMakeOwnMove(int levelNumber) => App.Controllers.InitialStepController.OnMakeOwnMove(levelNumber);

    public override void OnTutorialFinish(int levelNumber) => App.Controllers.InitialStepController.OnTutorialFinish(levelNumber);

    void Win(CompleteLevelData data, int level)
    {
        Keep(data, level);
        if (IsFirstWin) ReportNewLevel(level);
        if (!data.Location.IsEditor)
        {
            var cloud = OrvaneMain.Instance;
            cloud.SetLevelProgressMaxDone(App.Models.MapProgressManager.MaxDoneLevel);
            cloud.LogVictory(CollectWinLoseStatistic(data, level));
            App.Controllers.Scores.SyncLevel(level);
            App.SaveData.ClearLosesCount(level);
        }
        App.Controllers.InitialStepController.OnLevelWin(level);
        ReportEnd("LevelCompleted", "FirstSessionCompleted", level);
    }

    /// <summary>Who tries out a level in the editor has neither won nor lost the one on the map that has its number.</summary>
    void Keep(CompleteLevelData data, int level)
    {
        if (data.Location.IsEditor) return;
        var (progress, save) = (App.Models.MapProgressManager, App.SaveData);
        IsFirstWin |= progress.MaxDoneLevel < level;
        save.SetScoreCount(level, Math.Max(save.GetScoreCount(level), data.Score));
        progress.MaxDoneLevel = Math.Max(progress.MaxDoneLevel, level);
        progress.CompleteLevel(level, data.Stars);
    }

    static void Lose(CompleteLevelData data, int level)
    {
        var row = CollectWinLoseStatistic(data, level);
        row["isBroken"] = data.IsManualQuit;
        row["score"] = data.Score;
        OrvaneMain.Instance.LogFailure(row);
        if (!data.Location.IsEditor) App.SaveData.IncrementLoseCount(level);
        ReportEnd("LevelFailed", "FirstSessionFailed", level);
    }

    static void ReportNewLevel(int level)
    {
        Statistics.LogEvent("level_up", new() { ["level"] = level });
        if (LogLevels.Contains(level)) Statistics.LogEvent($"level_{level}");
        Statistics.LogEvent("fb_mobile_level_achieved", new() { ["fb_level"] = level.ToString() });
        if (level != LastTutorialLevel) return;
        Statistics.LogEvent("tutorial_complete");
        Statistics.LogEvent("fb_mobile_tutorial_completion", new() { ["fb_content_id"] = "tutorialCompleted", ["fb_success"] = 1 });
    }

    static void ReportEnd(string name, string nameInFirstSession, int level)
    {
        Statistics.LogEvent(name, new() { ["level"] = level.ToString(), ["mode"] = "1" });
        if (App.SaveData.SessionNumber.Value == 1) Statistics.LogEvent(nameInFirstSession, new() { ["level"] = level.ToString() });
    }

    static Dictionary<string, object?> CollectWinLoseStatistic(CompleteLevelData data, int level) => new(LogRow.Begin(level, level))
    {
        ["scores"] = data.Score,
        ["stars"] = data.Stars,
        ["maxDoneLevel"] = App.Models.MapProgressManager.MaxDoneLevel,
        ["continues"] = UsedContinues(data.Continues),
        ["levelVersion"] = App.Models.Map.GetLevelVersion(level),
        ["movesLeft"] = data.MovesLeft,
        ["explodedBoosters"] = UsedBoosters(data),
    };

    /// <summary>Whether the first, second and third continue were taken, and how many after them.</summary>
    static int[] UsedContinues(int count) => [Math.Min(count, 1), Math.Clamp(count - 1, 0, 1), Math.Clamp(count - 2, 0, 1), Math.Max(count - 3, 0)];

    static int[] UsedBoosters(CompleteLevelData data) =>
    [
        data.UsedBoosters.Count(static used => used.type == BoosterType.HummerBooster),
        data.UsedBoosters.Count(static used => used.type == BoosterType.BombBooster),
        data.UsedBoosters.Count(static used => used.type == BoosterType.ColorBooster),
    ];
}
