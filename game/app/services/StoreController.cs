/// <summary>Sells things for money. There is no shop on this platform yet, so nothing is on offer.</summary>
public sealed class StoreController
{
    public bool IsAvailable => false;

    /// <param name="location">Where the player comes from, for the statistics.</param>
    public void OpenStoreDialog(StatisticLogLocations location) =>
        UIManager.OpenDialog<OkDialog, AnimateTransition>().Initialize(LocalizationFieldKey.not_available_purch);
}
