using Redactor;

/// <content>What is done to the level being played, and to the way through the map.</content>
public sealed partial class DebugConfig
{
    /// <summary>The highest level that is not the last one.</summary>
    const int LastButOne = AppConfig.LevelCount - 1;

    static MapProgressManager Progress => App.Models.MapProgressManager;

    static void RestartLevel()
    {
        if (App.Location?.Model?.LocationData is { } level)
        {
            UIManager.DialogManager.CloseAll();
            App.Controllers.Locations.Play(level);
        }
        DebugTools.DebugUI.Hide();
    }

    /// <summary>Only a level that the editor plays leads back there.</summary>
    static void ShowEditLevelScreen()
    {
        DebugTools.DebugUI.Hide();
        if (App.Location?.Model?.LocationData is { IsEditor: true, Leave: { } leave }) leave();
    }

    static void ShowLevelsScreen()
    {
        DebugTools.DebugUI.Hide();
        App.Redactor.Controllers.Levels.LeaveForList();
    }

    static void PrecompleteShow() => EndLevel(static level => level.CompletedMode());

    static void CompleteShow() => EndLevel(static level => level.FastComplete());

    static void PreDefeatShow() => EndLevel(static level => level.Prelose(quick: true));

    static void DefeatShow() => EndLevel(static level =>
    {
        UIManager.DialogManager.CloseAll();
        level.Lose(manualQuit: false);
    });

    static void EndLevel(Action<Location> end)
    {
        if (App.Location is { } level) end(level);
        DebugTools.DebugUI.Hide();
    }

    static void Shuffle() => App.Location?.Core.Shuffle();

    static void GoToMainMenu() => Leave(static () => UIManager.ChangeScreen<HomeLoaderScreen>());

    static void GoToLevelMap() => Leave(static () => UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(new()));

    static void ShowPrehistory() => Leave(static () => UIManager.ChangeScreen<PrehistoryScreen>());

    /// <summary>Whatever leads away from the screen comes by here: a level may be edited there and not yet saved.</summary>
    static void Leave(Action goOn)
    {
        DebugTools.DebugUI.Hide();
        App.Redactor.Controllers.Levels.Leave(goOn);
    }

    /// <summary>The map shows how the character goes there.</summary>
    static void NextLevel() => OpenLevels(1, isAnimated: true);

    static void Open15Levels() => OpenLevels(15);

    static void OpenAllLevels() => OpenLevels(AppConfig.LevelCount - Progress.MaxDoneLevel);

    static void OpenAllLevelsMinus1() => OpenLevels(LastButOne - Progress.MaxDoneLevel);

    static void ShowLevelUpCheatMenu()
    {
        var chest = App.GameEventsManager.LevelUpEvent;
        UIManager.OpenDialog<CheatLevelUpDialog>().Initialize(new(chest.Progress, chest.Config));
        DebugTools.DebugUI.Hide();
    }

    static void OpenLevels(int count, bool isAnimated = false) => Leave(() =>
    {
        Progress.OpenLevels(count, needAnim: false);
        if (isAnimated) Progress.LastUnlockedLevel = Progress.MaxDoneLevel;
        UIManager.ChangeScreen<LevelMapLoaderScreen>();
    });
}
