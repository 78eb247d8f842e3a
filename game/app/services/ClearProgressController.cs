using Orvane;

/// <summary>Lets the player begin anew, here and on the server.</summary>
public sealed class ClearProgressController
{
    public event Action? OnClearedAllData;
    public event Action? OnClearedProgressData;

    public void ClearProgressData()
    {
        OrvaneMain.Instance.ClearProgressData();
        App.SaveData.ClearSavedData(false);
        OnClearedProgressData?.Invoke();
    }

    public void ClearAllData()
    {
        OrvaneMain.Instance.ClearAllData();
        App.SaveData.ClearSavedData(true);
        OnClearedAllData?.Invoke();
    }
}
