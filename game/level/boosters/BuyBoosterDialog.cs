/// <summary>Sells one booster for diamonds.</summary>
public sealed class BuyBoosterDialog : DataContextDialog<ItemTransaction>
{
    [Bind] readonly Button closeButton = null!, buyButton = null!;
    [Bind] readonly Label price = null!, count = null!;
    [Bind] readonly TextTranslator boosterName = null!, boosterDescript = null!;

    DiamondPayment payment = null!;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Seen;

    protected override void OnCreated()
    {
        payment = new(this, StatisticLogLocations.IN_LEVEL);
        AddController(closeButton, Close);
        AddController(buyButton, Buy);
    }

    protected override void OnInitialize()
    {
        price.Text = $"{ContextData.FullPrice}";
        count.Text = $"{ContextData.Count.Value}";
        boosterName.Show(ItemHelper.GetNameTranslation(ContextData.ItemType));
        boosterDescript.Show(ContextData.ItemType switch
        {
            ItemType.BombBooster => LocalizationFieldKey.TXT_Booster2Descr,
            ItemType.ColorBooster => LocalizationFieldKey.TXT_Booster3Descr,
            _ => LocalizationFieldKey.TXT_Booster1Descr,
        });
        new ImageToBoosterTypeDictionary(Object).ShowOnly(ContextData.ItemType);
        NotificationCenter.Instance.BoostersSeenButNotPurchased = true;
    }

    protected override void OnBackButton() => Close();

    void Buy()
    {
        if (ItemHelper.GetBooster(ContextData.ItemType) is { } booster)
            payment.Pay(ContextData.FullPrice, $"booster{(int)booster}", () => Receive(booster));
        else Log.Error($" Try buy non booster {ContextData.ItemType}");
    }

    void Receive(BoosterType booster)
    {
        App.Media.Sfx.PlaySound(App.Media.Config.UISounds.PurchaseCoins);
        var picture = new ImageToBoosterTypeDictionary(Object)[ContextData.ItemType];
        Handover.Hold(this, new Present(ContextData.ItemType, ContextData.Count.Value, picture, picture));
        App.Models.User.GetBoosterData(booster)!.AddBooster(ContextData.Count.Value);
        GameEconomy.LogSpent(ContextData.FullPrice, ContextData.ItemType, ContextData.Count.Value, StatisticLogLocations.IN_LEVEL);
        NotificationCenter.Instance.BoostersSeenButNotPurchased = false;
        Close();
    }
}
