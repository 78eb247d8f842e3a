using Orvane;

/// <summary>Sells things for money, where the platform can take it.</summary>
public sealed class StoreController
{
    /// <summary>Raised with the product's id when its items are the player's.</summary>
    public event Action<string>? PurchaseSucceedEvent;
    public event Action? PurchaseFailedEvent;

    /// <summary>Nothing that costs money is offered while this is false.</summary>
    public bool IsAvailable => PurchaseService.Current.IsSupported;

    /// <summary>Where the player comes from, for the statistics.</summary>
    public StatisticLogLocations currentPurchaseLocation { get; set; }

    /// <param name="location">Where the player comes from, for the statistics.</param>
    public void OpenStoreDialog(StatisticLogLocations location) => Tell(LocalizationFieldKey.not_available_purch);

    public void Purchase(StorePurchaseData item) => PurchaseService.Current.Purchase(item.StoreId, isPaid =>
    {
        if (isPaid) ProcessPurchase(item);
        else PurchaseFailedEvent?.Invoke();
        Tell(isPaid ? LocalizationFieldKey.purchase_success : LocalizationFieldKey.purchase_failed_desc1);
    });

    /// <summary>Hands out what was paid for.</summary>
    void ProcessPurchase(StorePurchaseData item)
    {
        OrvaneMain.Instance.MakePaidPlayer();
        NoteSpending((float)item.DefaultPrice);
        foreach (var (type, amount) in item.ItemsGetters) AddItem(type, amount());
        PurchaseSucceedEvent?.Invoke(item.StoreId);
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
        GameEconomy.LogBought(type, amount, currentPurchaseLocation);
    }

    static void Tell(LocalizationFieldKey text) => UIManager.OpenDialog<OkDialog, AnimateTransition>(DialogOrderLevel.OverAll).Initialize(text);
}
