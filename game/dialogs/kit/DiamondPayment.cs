/// <summary>
/// Pays for what a dialog offers. The answer may come when the offer is long gone; then the diamonds go back to the player.
/// It is no part of the dialog, so that it hears the answer in any case.
/// </summary>
/// <param name="location">Where the player pays, for the statistics.</param>
public sealed class DiamondPayment(BaseDialog offer, StatisticLogLocations location)
{
    GameBlockerDialog? blocker;
    bool isOpen;

    /// <summary>Seconds after which the player can go on without an answer.</summary>
    public float LongestWait { get; init; } = 25;

    static SyncedDiamonds Diamonds => App.Models.User.Coins;

    /// <summary>Who has too few diamonds is led to the shop. A payment that is still open is not made a second time.</summary>
    /// <param name="item">What is bought, for the statistics.</param>
    public void Pay(int price, string item, Action onPaid)
    {
        if (isOpen) return;
        if (Diamonds.TotalCount < price)
        {
            TellMissing(price);
            return;
        }
        isOpen = true;
        blocker = UIManager.OpenDialog<GameBlockerDialog>(DialogOrderLevel.OverAll, 0);
        blocker.CloseDelay = LongestWait;
        Diamonds.UseDiamonds(price, result => OnAnswer(result, price, item, onPaid));
    }

    void OnAnswer(UseDiamondsCallbackResult result, int price, string item, Action onPaid)
    {
        isOpen = false;
        if (blocker.Exists()) blocker.Close();
        var isWanted = offer.Phase == ViewPhase.Shown;
        if (result == UseDiamondsCallbackResult.Success)
        {
            if (isWanted) Complete(price, item, onPaid);
            else Diamonds.AddDiamonds(price);
        }
        else if (!isWanted) return;
        else if (result == UseDiamondsCallbackResult.NotEnought) TellMissing(price);
        else UIManager.OpenDialog<NoInternetDialog, AnimateTransition>();
    }

    static void Complete(int price, string item, Action onPaid)
    {
        App.Controllers.StatisticController.LogEvent("spend_virtual_currency", new()
        {
            ["virtual_currency_name"] = "coins",
            ["item_name"] = item,
            ["value"] = price,
        });
        onPaid();
        Host.One<Settings>().Keep();
    }

    /// <summary>Says how many diamonds are missing, and then shows where to get them. The offer waits below.</summary>
    void TellMissing(int price)
    {
        var missing = price - Diamonds.TotalCount;
        var message = OkDialog.Tell(missing == 1 ? LocalizationFieldKey.ui_diamonds_missing_1 : LocalizationFieldKey.ui_diamonds_missing, missing);
        if (App.Controllers.Store.IsAvailable) message.OnHideEndEvent += _ => App.Controllers.Store.OpenStoreDialog(location);
    }
}
