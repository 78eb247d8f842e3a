using Orvane;

/// <summary>
/// Pays for a continue. The answer may come when the offer is long gone; then the diamonds go back to the player.
/// It is no part of the dialog, so that it hears the answer in any case.
/// </summary>
public sealed class ContinuePayment(PrefailDialog offer, int price)
{
    const float LongestWait = 60;

    GameBlockerDialog? blocker;

    public bool IsOpen { get; private set; } = true;

    public void Begin()
    {
        blocker = UIManager.OpenDialog<GameBlockerDialog>(DialogOrderLevel.OverAll, 0);
        blocker.CloseDelay = LongestWait;
        App.Models.User.Coins.UseDiamonds(price, OnDiamondUsed);
    }

    void OnDiamondUsed(UseDiamondsCallbackResult result)
    {
        IsOpen = false;
        if (blocker.Exists()) blocker.Close();
        var isWanted = offer.Phase == ViewPhase.Shown;
        if (result == UseDiamondsCallbackResult.Success && !isWanted) App.Models.User.Coins.AddDiamonds(price);
        if (isWanted) offer.OnDiamondUsed(result);
    }
}
