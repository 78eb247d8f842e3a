/// <summary>The shop: the offer of the moment, and packs of diamonds.</summary>
public sealed class StoreDialog : DataContextDialog<StoreData>
{
    [Bind] readonly Button closeButton = null!, showPushSalesButton = null!;
    [Bind] readonly Label pushSalesButtonText = null!;
    [Bind] readonly TestPushSalesPanel testPushSalesPanel = null!;
    [Bind] readonly Template coinsPanelTemplate = null!;
    [Bind] readonly ShopOfferView shopOfferView = null!;
    [Bind] readonly SceneObject removeAdsBadge = null!, realNote = null!, practiceNote = null!;
    [Bind] readonly TextTranslator practiceMoney = null!;

    static StoreController Store => App.Controllers.Store;
    static UserData User => App.Models.User;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Seen;

    /// <summary>Shows another offer than that of the moment.</summary>
    public void ForceSetShopOffer(BaseShopOfferData offer) => shopOfferView.Show(offer);

    protected override void OnCreated()
    {
        AddController(closeButton, Close);
        AddController(showPushSalesButton, ShowPushSales);
        showPushSalesButton.Object.IsOn = App.Models.ShopOffers.TestPushSales;
        shopOfferView.IsInStore = true;
        NotificationCenter.Instance.CoinsSeenButNotPurchased = true;
        User.UserIsPaidChanged += ShowBadge;
        Store.PurchaseSucceedEvent += OnPurchased;
    }

    protected override void OnInitialize()
    {
        foreach (var pack in ContextData.ConsumablePurchases) CloneUtils.Clone<PurchaseItem>(coinsPanelTemplate)!.Initialize(pack);
        ShowBadge(User.IsPaidUser);
        ShowMoney();
    }

    protected override void OnBackButton() => Close();

    void OnPurchased(string storeId)
    {
        NotificationCenter.Instance.CoinsSeenButNotPurchased = false;
        ShowMoney();
    }

    /// <summary>Only where there are adverts can a purchase end them.</summary>
    void ShowBadge(bool isPaid) => removeAdsBadge.IsOn = !isPaid && App.Controllers.Ads.HasInterstitials;

    /// <summary>For the makers, who want to see every offer.</summary>
    void ShowPushSales()
    {
        var panel = testPushSalesPanel.Object;
        panel.IsOn = !panel.IsOn;
        pushSalesButtonText.Text = panel.IsOn ? "Hide Special Offers" : "Show Special Offers";
    }

    void ShowMoney()
    {
        var money = PurchaseService.Current.PracticeMoney;
        (realNote.IsOn, practiceNote.IsOn) = (money == null, money != null);
        if (money is { } left) practiceMoney.ApplyTranslations(StoreController.WritePrice(left));
    }
}
