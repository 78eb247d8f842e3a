/// <summary>Sells things for money, where the platform can take it: one at a time, and the player waits for each answer.</summary>
public sealed partial class StoreController
{
    const float NetworkRetry = 1;

    PurchaseService? service;

    /// <summary>What the player asked for last.</summary>
    OpenPurchase? open;
    Action<string>? purchaseSucceeded;
    Action? initializeSucceeded;

    /// <summary>Raised with the product's id before anything of the purchase is on the disk; what belongs to it can be stored with it.</summary>
    public event Action<string>? ProductPurchased;

    /// <summary>Raised with the product's id when its items are the player's.</summary>
    public event Action<string>? PurchaseSucceedEvent
    {
        add => purchaseSucceeded = purchaseSucceeded.With(value);
        remove => purchaseSucceeded -= value;
    }

    [Spare] public event Action<PurchaseFailure>? PurchaseFailedEvent;

    /// <summary>The platform has named its prices.</summary>
    public event Action? InitializeSuccess { add => initializeSucceeded = initializeSucceeded.With(value); remove => initializeSucceeded -= value; }

    /// <summary>Nothing that costs money is offered while this is false.</summary>
    public bool IsAvailable => PurchaseService.Current.IsSupported;

    /// <summary>The player waits for an answer. Whatever else is asked for meanwhile is ignored.</summary>
    public bool Busy => open is { IsOver: false };

    /// <summary>Where the player comes from, for the statistics.</summary>
    public StatisticLogLocations currentPurchaseLocation { get; set; }

    /// <summary>Nothing can be bought before the player is online again.</summary>
    public bool IsOffline => PurchaseService.Current.NeedsNetwork && !Host.One<Device>().IsOnline;

    /// <summary>Connects to the platform's shop. What was paid for in an earlier run and never given comes now.</summary>
    public void Initialize()
    {
        if (!IsAvailable) return;
        if (service != null)
        {
            service.Paid -= OnPaid;
            service.Failed -= OnFailed;
        }
        service = PurchaseService.Current;
        service.Paid += OnPaid;
        service.Failed += OnFailed;
        InitializeService();
    }

    public string GetLocalizedPriceString(string storeId) => service?.GetPrice(storeId) ?? WritePrice(GetDefaultPrice(storeId));

    public decimal GetLocalizedPrice(string storeId) => service?.GetPriceValue(storeId) ?? GetDefaultPrice(storeId);

    /// <summary>In practice money not everything can be had at once. The platform takes its own price, whatever an offer says.</summary>
    public bool CanPay(IPurchaseItem item) => !(PurchaseService.Current.PracticeMoney < GetLocalizedPrice(item.StoreId));

    public static string WritePrice(decimal price) => FormattableString.Invariant($"{price:0.00}$");

    /// <summary>Ends in exactly one of the two events, unless another purchase is under way.</summary>
    public void Purchase(IPurchaseItem item)
    {
        if (Busy || service == null) return;
        if (IsOffline) Refuse(PurchaseFailure.NoAnswer);
        else if (!CanPay(item)) Refuse(PurchaseFailure.NotEnoughMoney);
        else
        {
            Log.Info("StoreController : Purchase");
            claims.Add(item);
            Ask(item.StoreId, () => service.Purchase(item.StoreId));
        }
    }

    /// <summary>Something can be given now that perhaps was paid for before.</summary>
    public void ReportUnconfirmed() => service?.ReportUnconfirmed();

    /// <summary>Brings back what the player bought for good.</summary>
    public void RestorePurchases()
    {
        if (!Busy && service != null) Ask(null, () => service.Restore(OnRestored));
    }

    void InitializeService()
    {
        if (IsOffline) DelayedCalls.AddDelayedAction(InitializeService, NetworkRetry);
        else service!.Initialize(App.Models.Store.Products, OnInitialized);
    }

    void OnInitialized(bool isReady)
    {
        Log.Info($"StoreController : Init {(isReady ? "success" : "fail")}");
        if (isReady)
        {
            initializeSucceeded.SafeInvoke();
            service!.ReportUnconfirmed();
        }
        else open?.End(PurchaseFailure.Unknown);
    }

    void Ask(string? storeId, Action ask)
    {
        open = new(storeId, Refuse);
        Coroutiner.StartCoroutine(AskWhenReady(open, ask));
    }

    /// <summary>Real money is only taken from a player whom the server knows, and nothing for which nobody waits any more.</summary>
    IEnumerator<Wait> AskWhenReady(OpenPurchase purchase, Action ask)
    {
        var cloud = OrvaneMain.Instance;
        if (!service!.IsInitialized) InitializeService();
        if (service.NeedsNetwork && !cloud.IsCloudCreated) cloud.StartSync(false);
        yield return Wait.Until(() => purchase.IsOver || (service.IsInitialized && (!service.NeedsNetwork || cloud.IsCloudCreated)));
        if (!purchase.IsOver) ask();
    }

    void OnFailed(string storeId, PurchaseFailure reason)
    {
        if (open?.StoreId == storeId) open.End(reason);
    }

    /// <summary>Tells the player why nothing was bought.</summary>
    void Refuse(PurchaseFailure? failure)
    {
        if (failure is not { } reason) return;
        if (reason == PurchaseFailure.NoAnswer) UIManager.OpenDialog<NoInternetDialog, AnimateTransition>(DialogOrderLevel.OverAll);
        else if (reason == PurchaseFailure.NotEnoughMoney)
            OkDialog.Tell(LocalizationFieldKey.ui_practice_short, WritePrice(PurchaseService.Current.PracticeMoney ?? 0));
        else if (reason != PurchaseFailure.NotWanted)
            OkDialog.Tell(reason switch
            {
                PurchaseFailure.UserCancelled => LocalizationFieldKey.purchase_failed_desc2,
                PurchaseFailure.DuplicateTransaction => LocalizationFieldKey.purchase_incomplete,
                _ => LocalizationFieldKey.purchase_failed_desc1,
            });
        PurchaseFailedEvent.SafeInvoke(reason);
    }

    static decimal GetDefaultPrice(string storeId) => App.Models.Store.Products.FirstOrDefault(product => product.id == storeId)?.price ?? 0;
}
