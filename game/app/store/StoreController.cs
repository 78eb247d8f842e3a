using Orvane;

/// <summary>Sells things for money, where the platform can take it: one at a time, and the player waits for each answer.</summary>
public sealed partial class StoreController
{
    const float LongestWait = 15, NetworkRetry = 1;

    PurchaseService? service;
    GameBlockerDialog? gameBlockerDialog;

    /// <summary>What is being bought.</summary>
    string? requested;
    Action? onInitializeAction;
    bool isRestoring;

    /// <summary>Raised with the product's id before anything of the purchase is on the disk; what belongs to it can be stored with it.</summary>
    public event Action<string>? ProductPurchased;

    /// <summary>Raised with the product's id when its items are the player's.</summary>
    public event Action<string>? PurchaseSucceedEvent;
    public event Action<PurchaseFailure>? PurchaseFailedEvent;

    /// <summary>The platform has named its prices.</summary>
    public event Action? InitializeSuccess;

    /// <summary>Nothing that costs money is offered while this is false.</summary>
    public bool IsAvailable => PurchaseService.Current.IsSupported;

    /// <summary>The player waits for an answer. Whatever else is asked for meanwhile is ignored.</summary>
    public bool Busy => gameBlockerDialog.Exists();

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

    /// <summary>In practice money not everything can be had at once.</summary>
    public bool CanPay(IPurchaseItem item) => !(PurchaseService.Current.PracticeMoney < item.DefaultPrice);

    public static string WritePrice(decimal price) => FormattableString.Invariant($"{price:0.00}$");

    /// <param name="location">Where the player comes from, for the statistics.</param>
    public StoreDialog OpenStoreDialog(StatisticLogLocations location)
    {
        var dialog = UIManager.OpenDialog<StoreDialog, AnimateTransition>();
        currentPurchaseLocation = location == StatisticLogLocations.LEVEL_MAP && App.Location != null ? StatisticLogLocations.IN_LEVEL : location;
        dialog.Initialize(App.Models.Store);
        GameEconomy.LogDialog(StatisticDialogType.ShopOpened, $"{currentPurchaseLocation}");
        return dialog;
    }

    /// <summary>Ends in exactly one of the two events, unless another purchase is under way.</summary>
    public void Purchase(IPurchaseItem item)
    {
        if (Busy || service == null) return;
        if (IsOffline) Refuse(PurchaseFailure.NoAnswer);
        else if (!CanPay(item)) Refuse(PurchaseFailure.NotEnoughMoney);
        else
        {
            Log.Info("StoreController : Purchase");
            requested = item.StoreId;
            AskService(() => AskAsKnownPlayer(item.StoreId));
        }
    }

    /// <summary>Something can be given now that perhaps was paid for before.</summary>
    public void ReportUnconfirmed() => service?.ReportUnconfirmed();

    /// <summary>Brings back what the player bought for good.</summary>
    public void RestorePurchases()
    {
        if (Busy || service == null) return;
        requested = null;
        AskService(() =>
        {
            isRestoring = true;
            service.Restore(OnRestored);
        });
    }

    void InitializeService()
    {
        if (IsOffline) DelayedCalls.AddDelayedAction(InitializeService, NetworkRetry);
        else service!.Initialize(App.Models.Store.Products, OnInitialized);
    }

    void OnInitialized(bool isReady)
    {
        Log.Info($"StoreController : Init {(isReady ? "success" : "fail")}");
        var action = onInitializeAction;
        onInitializeAction = null;
        if (isReady)
        {
            InitializeSuccess.SafeInvoke();
            service!.ReportUnconfirmed();
            action?.Invoke();
        }
        else if (action != null) OnFailed(PurchaseFailure.Unknown);
    }

    void AskService(Action ask)
    {
        ShowWait();
        if (service!.IsInitialized)
        {
            ask();
            return;
        }
        onInitializeAction = ask;
        InitializeService();
    }

    /// <summary>Real money is only taken from a player whom the server knows.</summary>
    void AskAsKnownPlayer(string storeId)
    {
        var cloud = OrvaneMain.Instance;
        if (!service!.NeedsNetwork || cloud.IsCloudCreated)
        {
            service.Purchase(storeId);
            return;
        }
        gameBlockerDialog!.closeCondition = () => cloud.IsCloudCreated;
        gameBlockerDialog.OnCloseConditionSuccess += () =>
        {
            ShowWait();
            service.Purchase(storeId);
        };
        cloud.StartSync(false);
    }

    void OnFailed(PurchaseFailure reason)
    {
        // Nobody waits any more, and the player has heard about it.
        if (!Busy) return;
        CloseWait();
        Refuse(reason);
    }

    /// <summary>The player may have given up waiting, and be buying something by now.</summary>
    void OnRestored(bool isAnything)
    {
        isRestoring = false;
        if (requested != null) return;
        CloseWait();
        OkDialog.Tell(isAnything ? LocalizationFieldKey.restore_success : LocalizationFieldKey.purchase_failed_desc1);
    }

    void Refuse(PurchaseFailure reason)
    {
        if (reason == PurchaseFailure.NoAnswer) UIManager.OpenDialog<NoInternetDialog, AnimateTransition>(DialogOrderLevel.OverAll);
        else if (reason == PurchaseFailure.NotEnoughMoney) OkDialog.Tell(LocalizationFieldKey.ui_practice_short, WritePrice(PurchaseService.Current.PracticeMoney ?? 0));
        else if (reason != PurchaseFailure.NotWanted)
            OkDialog.Tell(reason switch
            {
                PurchaseFailure.UserCancelled => LocalizationFieldKey.purchase_failed_desc2,
                PurchaseFailure.DuplicateTransaction => LocalizationFieldKey.purchase_incomplete,
                _ => LocalizationFieldKey.purchase_failed_desc1,
            });
        PurchaseFailedEvent.SafeInvoke(reason);
    }

    void ShowWait()
    {
        gameBlockerDialog = UIManager.OpenDialog<GameBlockerDialog>(DialogOrderLevel.OverAll);
        gameBlockerDialog.CloseDelay = LongestWait;
        gameBlockerDialog.OnAutoClose += OnWaitedTooLong;
    }

    void CloseWait()
    {
        if (gameBlockerDialog.Exists()) gameBlockerDialog.Close();
        (gameBlockerDialog, requested) = (null, null);
    }

    void OnWaitedTooLong()
    {
        (gameBlockerDialog, requested, onInitializeAction) = (null, null, null);
        Refuse(PurchaseFailure.NoAnswer);
    }

    static decimal GetDefaultPrice(string storeId) => App.Models.Store.Products.FirstOrDefault(product => product.id == storeId)?.price ?? 0;
}
