/// <summary>What the player's boosters have to do with the level being shown or played.</summary>
public sealed class BoostersController
{
    static IReadOnlyList<BoosterData> Boosters => App.Models.User.Boosters;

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
}
