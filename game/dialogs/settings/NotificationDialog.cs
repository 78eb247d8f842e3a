/// <summary>
/// Asks a player whose device keeps the game's notifications back to allow them. Only the device's own settings can do that, so it says how.
/// </summary>
public sealed class NotificationDialog : BaseDialog
{
    [Bind] readonly Button CloseButton = null!, AllowNotificationButton = null!;

    static bool IsAllowed => NotificationService.Current.IsAllowed;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Below;

    protected override void OnCreated()
    {
        AddController(CloseButton, OnCloseClick);
        AddController(AllowNotificationButton, OnAllowClick);
    }

    protected override void OnBackButton() => OnCloseClick();

    void OnCloseClick()
    {
        if (!IsAllowed) GameEconomy.LogDialog(StatisticDialogType.NotificationConvers, "skip_info");
        Close();
    }

    /// <summary>A player who has seen how it is done is not asked again.</summary>
    void OnAllowClick()
    {
        if (IsAllowed) return;
        App.SaveData.NotificationDialogDisabled.Value = true;
        OkDialog.Tell(LocalizationFieldKey.notif_info);
        GameEconomy.LogDialog(StatisticDialogType.NotificationConvers, "info");
        Close();
    }
}
