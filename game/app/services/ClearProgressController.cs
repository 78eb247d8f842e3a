/// <summary>Lets the player begin anew, here and on the server.</summary>
public sealed class ClearProgressController
{
    public event Action? OnClearedAllData;
    public event Action? OnClearedProgressData;

    /// <summary>The player goes on as nobody that friends know. What was reached before stays on the server.</summary>
    public void ClearProgressFBDisconnect()
    {
        OrvaneMain.Instance.ClearAllDiamonds();
        ClearProgressData();
        App.Models.MapProgressManager.LastUnlockedLevel = 1;
    }

    public void ClearProgressData()
    {
        OrvaneMain.Instance.LogResetProgress();
        App.SaveData.ClearSavedData(false);
        OrvaneMain.Instance.ClearProgressData();
        OnClearedProgressData.SafeInvoke();
    }

    public void ClearAllData()
    {
        OrvaneMain.Instance.ClearAllData();
        App.SaveData.ClearSavedData(true);
        OnClearedAllData.SafeInvoke();
    }
}
