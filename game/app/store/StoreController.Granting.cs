using Orvane;

/// <content>Hands out what was paid for.</content>
public sealed partial class StoreController
{
    /// <summary>
    /// The items and the word that they were given reach the disk together, before anyone hears of it. What can't be given now stays
    /// unconfirmed, and so comes again.
    /// </summary>
    void OnPaid(string storeId)
    {
        var isAwaited = storeId == requested;
        if (App.Models.Store.GetDataById(storeId) is not { Items: { Count: > 0 } items } item)
        {
            Log.Warning($"{storeId} was paid for, but can't be given yet.");
            if (isAwaited) OnFailed(PurchaseFailure.DuplicateTransaction);
            return;
        }
        var (isFirst, isRestored) = (!App.Models.User.IsPaidUser, isRestoring && !isAwaited);
        OrvaneMain.Instance.MakePaidPlayer();
        if (!isRestored) NoteSpending((float)item.DefaultPrice);
        foreach (var (type, amount) in items) AddItem(type, amount);
        ProductPurchased.SafeInvoke(storeId);
        service!.Confirm(storeId);
        Host.One<Settings>().Keep(() =>
        {
            if (isAwaited) CloseWait();
            PurchaseSucceedEvent.SafeInvoke(storeId);
            if (isRestored) return;
            App.Controllers.StatisticController.LogPurchase(item, isFirst);
            OkDialog.Tell(isFirst ? LocalizationFieldKey.ads_removed : LocalizationFieldKey.purchase_success);
        });
    }

    static void NoteSpending(float price)
    {
        var save = App.SaveData;
        save.PurchasesCount.Value++;
        save.TotalPlayerSpentAmount.Value += price;
        save.LastPlayerSpentAmount.Value = price;
        save.MaxPlayerSpentAmount.Value = Math.Max(price, save.MaxPlayerSpentAmount.Value);
        (save.LastBuyTime.Value, save.LastPurchaseDate.Value) = (TimeUtils.UtcNow, TimeUtils.Now);
    }

    void AddItem(ItemType type, int amount)
    {
        if (type == ItemType.Diamonds)
        {
            App.Models.User.Coins.AddRealDiamonds(amount);
            App.Media.Sfx.PlaySound(App.Media.Config.UISounds.PurchaseCoins);
        }
        else if (ItemHelper.GetBooster(type) is { } booster) App.Models.User.GetBoosterData(booster)?.AddBooster(amount);
        // What costs nothing is no purchase that a server should count.
        if (service!.PracticeMoney == null) GameEconomy.LogBought(type, amount, currentPurchaseLocation);
    }
}
