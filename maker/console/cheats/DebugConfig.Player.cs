using Redactor;

/// <content>What is done to the player's belongings and choices.</content>
public sealed partial class DebugConfig
{
    static UserData User => App.Models.User;

    static void AddCoins(int count)
    {
        if (count > 0) User.Coins.AddDiamonds(count);
        else User.Coins.UseDiamonds(-count, null);
    }

    static void ClearCoins() => User.Coins.Clear();

    static void ClearBoosters()
    {
        foreach (var booster in User.Boosters) booster.AddBooster(-booster.Count.Value);
    }

    /// <summary>Shows the bonus of the day before: its number was the button's title when it was pressed.</summary>
    static void ShowDailyBonus(int day)
    {
        App.Controllers.BoosterController.SetupBoostersVisibilityOnMap(Progress.MaxDoneLevel);
        UIManager.OpenDialog<SmartDailyBonusDialog>().Initialize(day == 1 ? 7 : day - 1);
        DebugTools.DebugUI.Hide();
    }

    /// <summary>The prize of a place drawn by lot, as it would be won. It is the player's.</summary>
    static void ShowCompetitionReward()
    {
        if (App.CompetitionManager.configData?.Configs is not [.., { rewards: { Count: > 0 } rewards }]) return;
        var place = Host.Current.Random.Next(rewards.Count);
        UIManager.OpenDialog<CompetitionRewardDialog>().Initialize(new(place, rewards[place]));
        DebugTools.DebugUI.Hide();
    }

    static void OnChangeLanguage(int state) => App.Controllers.Localization.SetNextLanguage();

    static void GDPRUserChange(bool state)
    {
        App.SaveData.PRIVACY_isUserInsideGDPRRegion.Value = state;
        App.SaveData.Save();
    }

    /// <summary>What is being edited stays, since it isn't the player's.</summary>
    static void ClearData()
    {
        DebugTools.DebugUI.Hide();
        App.Controllers.ClearProgress.ClearAllData();
        App.Redactor.Models.DBStorage.CompressLevels.Reset();
        App.Models.Settings.Initialize();
        if (UIManager.ScreenManager.CurrentScreen is LevelRedactorScreen) App.Redactor.Controllers.Levels.Reopen();
        else ScreenUpdateManager.RestartCurrentScreen();
        App.Controllers.Localization.Initialize();
        DebugTools.Model.Reset();
    }
}
