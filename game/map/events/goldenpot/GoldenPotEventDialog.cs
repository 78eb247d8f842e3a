namespace Gameplay.GoldenPot;

/// <summary>Shows how full the pot is, and sells it once it holds enough.</summary>
public sealed class GoldenPotEventDialog : DataContextDialog<GoldenPotEventDialog.Data>
{
    [Bind] readonly TextTranslator description = null!;
    [Bind] readonly Label minValue = null!, middleValue = null!, maxValue = null!, currentValue = null!, buyButtonText = null!, inactiveBuyButtonText = null!;
    [Bind("fill")] readonly Sprite progress = null!;
    [Bind] readonly SceneObject middlePointer = null!;
    [Bind] readonly Button buyButton = null!, lockedBuyButton = null!, closeButton = null!, infoButton = null!;
    [Bind] readonly GoldenPotDialogAnimations animator = null!;

    bool purchaseInvoked, animateOnNextActivate, showInfo;

    /// <summary>Raised when the diamonds are the player's.</summary>
    public event Action? OnPurchased;

    static StoreController Store => App.Controllers.Store;
    static IPurchaseItem Product => App.Models.Store.GoldenPotPurchase;

    public void RefreshState(int current, GoldenPotGameEvent.PotState state)
    {
        ContextData.Current = current;
        ContextData.State = state;
        currentValue.Text = $"{current}";
        progress.Amount = Math.Min(1, (float)current / ContextData.Max);
        var isLocked = state is not (GoldenPotGameEvent.PotState.MIN_VALUE_COLLECTED or GoldenPotGameEvent.PotState.FULL);
        (buyButton.Object.IsOn, lockedBuyButton.Object.IsOn) = (!isLocked, isLocked);
        description.SetKey(state switch
        {
            GoldenPotGameEvent.PotState.FULL => LocalizationFieldKey.pot_dialog_description_full,
            GoldenPotGameEvent.PotState.MIN_VALUE_COLLECTED => LocalizationFieldKey.pot_dialog_description_half_full,
            _ => LocalizationFieldKey.pot_dialog_description_not_full,
        });
        description.ApplyTranslations(isLocked ? [ContextData.Middle - current] : []);
        animator.InitIdle(current, state);
    }

    public override void Close()
    {
        Forget();
        Close<AnimateTransition>();
    }

    protected override void OnCreated()
    {
        AddController(buyButton, Buy);
        AddController(lockedBuyButton, ExplainLock);
        AddController(closeButton, Close);
        AddController(infoButton, () =>
        {
            showInfo = true;
            Close();
        });
    }

    protected override void OnInitialize()
    {
        (minValue.Text, middleValue.Text, maxValue.Text) = ("0", $"{ContextData.Middle}", $"{ContextData.Max}");
        buyButtonText.Text = inactiveBuyButtonText.Text = Product.LocalizedPrice;
        var pointer = middlePointer.Lay();
        pointer.AnchoredPosition = pointer.AnchoredPosition with { X = middlePointer.Parent!.Lay().Size.X * ContextData.Middle / ContextData.Max };
        RefreshState(ContextData.Current, ContextData.State);
    }

    protected override void OnBackButton() => Close();

    /// <summary>Something may have lain over the dialog when the purchase was over.</summary>
    protected override void OnViewActive(bool active)
    {
        if (!active || !animateOnNextActivate) return;
        animateOnNextActivate = false;
        Close();
    }

    protected override void OnHideEnd()
    {
        Forget();
        base.OnHideEnd();
        if (showInfo) UIManager.OpenDialog<GoldenPotHelperDialog, AnimateTransition>().Initialize(ContextData);
    }

    void Buy()
    {
        if (purchaseInvoked) return;
        purchaseInvoked = true;
        Store.currentPurchaseLocation = StatisticLogLocations.LEVEL_MAP;
        Store.PurchaseSucceedEvent += OnPurchaseSucceed;
        Store.PurchaseFailedEvent += OnPurchaseFailed;
        Store.Purchase(Product);
    }

    void OnPurchaseSucceed(string storeId)
    {
        if (storeId != Product.StoreId) return;
        Forget();
        DisableAllButtons();
        OnPurchased?.Invoke();
        if (Active) Close();
        else animateOnNextActivate = true;
    }

    void Forget()
    {
        purchaseInvoked = false;
        Store.PurchaseSucceedEvent -= OnPurchaseSucceed;
        Store.PurchaseFailedEvent -= OnPurchaseFailed;
    }

    void OnPurchaseFailed(PurchaseFailure reason) => Forget();

    static void ExplainLock()
    {
        if (Host.One<Device>().IsOnline) UIManager.OpenDialog<OkDialog, AnimateTransition>().Initialize(LocalizationFieldKey.not_available_pot_desc);
        else UIManager.OpenDialog<NoInternetDialog>();
    }

    /// <summary>The pot as the dialog shows it.</summary>
    public sealed class Data(int current, int max, int middle, GoldenPotGameEvent.PotState state)
    {
        public int Current { get; set; } = current;
        public int Max => max;

        /// <summary>The least that can be bought.</summary>
        public int Middle => middle;
        public GoldenPotGameEvent.PotState State { get; set; } = state;
    }
}
