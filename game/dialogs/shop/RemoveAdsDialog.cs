/// <summary>Says that any purchase ends the adverts, and leads to the shop.</summary>
public sealed class RemoveAdsDialog : BaseDialog
{
    [Bind] readonly Button closeButton = null!, okButton = null!;

    protected override void OnCreated()
    {
        AddController(closeButton, () => Leave("close_button"));
        AddController(okButton, () =>
        {
            Leave("ok_button");
            App.Controllers.Store.OpenStoreDialog(StatisticLogLocations.REMOVE_ADS_DIALOG);
        });
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        Log("show_remove_ads_dialog");
    }

    void Leave(string how)
    {
        Log(how);
        Close();
    }

    static void Log(string name) => GameEconomy.LogDialog(StatisticDialogType.RemoveAds, name);
}
