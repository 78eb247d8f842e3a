/// <content>Hands out what was paid for.</content>
public sealed partial class StoreController
{
    readonly PurchaseClaims claims = new();

    /// <summary>
    /// The items and the word that they were given reach the disk together, before anyone hears of it. What can't be given now stays
    /// unconfirmed, and so comes again.
    /// </summary>
    void OnPaid(string storeId)
    {
        var awaited = open?.StoreId == storeId ? open : null;
        if (claims.Find(storeId) is not { Items.Count: > 0 } item)
        {
            Log.Warning($"{storeId} was paid for, but can't be given yet.");
            awaited?.End(PurchaseFailure.DuplicateTransaction);
            return;
        }
        // Giving it may empty it, as with the pot.
        var (isFirst, items) = (!App.Models.User.IsPaidUser, item.Items);
        NoteSpending((float)item.DefaultPrice);
        Give(item);
        App.Controllers.StatisticController.LogPurchase(item, isFirst);
        claims.Remove(storeId);
        service!.Confirm(storeId);
        Host.One<Settings>().Keep(() =>
        {
            awaited?.End(null);
            purchaseSucceeded.SafeInvoke(storeId);
            PurchasedDialog.Tell(isFirst ? LocalizationFieldKey.ads_removed : LocalizationFieldKey.purchase_success, items);
        });
    }

    /// <summary>What was bought for good costs nothing a second time.</summary>
    void OnRestored(IReadOnlyList<string> products)
    {
        foreach (var item in products.Select(App.Models.Store.GetDataById).OfType<IPurchaseItem>()) Give(item);
        Host.One<Settings>().Keep(() =>
        {
            foreach (var storeId in products) purchaseSucceeded.SafeInvoke(storeId);
            // The player may have given up waiting, and be buying something by now.
            if (open is not { StoreId: null, IsOver: false }) return;
            open.End(products.Count > 0 ? null : PurchaseFailure.Unknown);
            if (products.Count > 0) OkDialog.Tell(LocalizationFieldKey.restore_success);
        });
    }

    void Give(IPurchaseItem item)
    {
        OrvaneMain.Instance.MakePaidPlayer();
        foreach (var (type, amount) in item.Items) AddItem(type, amount);
        ProductPurchased.SafeInvoke(item.StoreId);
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
