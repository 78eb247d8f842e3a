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

    static void OnChangeLanguage(int state) => App.Controllers.Localization.SetNextLanguage();

    static void GDPRUserChange(bool state)
    {
        App.SaveData.PRIVACY_isUserInsideGDPRRegion.Value = state;
        App.SaveData.Save();
    }

    static void ClearData()
    {
        App.Controllers.ClearProgress.ClearAllData();
        ScreenUpdateManager.RestartCurrentScreen();
        App.Controllers.Localization.Initialize();
        DebugTools.Model.Reset();
        DebugTools.DebugUI.Hide();
    }
}
