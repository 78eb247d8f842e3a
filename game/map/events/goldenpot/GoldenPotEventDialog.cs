namespace Gameplay.GoldenPot;

/// <summary>Shows how full the pot is, and sells it once it holds enough.</summary>
public sealed class GoldenPotEventDialog : DataContextDialog<GoldenPotEventDialog.Data>
{
    [Bind] readonly TextTranslator description = null!;
    [Bind] readonly Label minValue = null!, middleValue = null!, maxValue = null!, currentValue = null!, inactiveBuyButtonText = null!;
    [Bind("fill")] readonly Sprite progress = null!;
    [Bind] readonly SceneObject middlePointer = null!;
    [Bind] readonly PurchaseButton buyButton = null!;
    [Bind] readonly Button lockedBuyButton = null!, closeButton = null!, infoButton = null!;
    [Bind] readonly GoldenPotDialogAnimations animator = null!;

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
        if (isLocked) description.Show(LocalizationFieldKey.pot_dialog_description_not_full, ContextData.Middle - current);
        else
            description.Show(
                state == GoldenPotGameEvent.PotState.FULL
                    ? LocalizationFieldKey.pot_dialog_description_full
                    : LocalizationFieldKey.pot_dialog_description_half_full);
        animator.InitIdle(current, state);
    }

    protected override void OnCreated()
    {
        AddController(lockedBuyButton, ExplainLock);
        AddController(closeButton, Close);
        AddController(infoButton, () => CloseAnd(Explain));
        Store.PurchaseSucceedEvent += OnPurchased;
    }

    protected override void OnInitialize()
    {
        (minValue.Text, middleValue.Text, maxValue.Text) = ("0", $"{ContextData.Middle}", $"{ContextData.Max}");
        Store.currentPurchaseLocation = StatisticLogLocations.LEVEL_MAP;
        buyButton.Initialize(Product);
        inactiveBuyButtonText.Text = Product.LocalizedPrice;
        var pointer = middlePointer.Lay();
        pointer.AnchoredPosition = pointer.AnchoredPosition with { X = middlePointer.Parent!.Lay().Size.X * ContextData.Middle / ContextData.Max };
        RefreshState(ContextData.Current, ContextData.State);
    }

    protected override void OnBackButton() => Close();

    void OnPurchased(string storeId)
    {
        if (storeId == Product.StoreId) Close();
    }

    void Explain() => UIManager.OpenDialog<GoldenPotHelperDialog, AnimateTransition>().Initialize(ContextData);

    static void ExplainLock()
    {
        if (Store.IsOffline) UIManager.OpenDialog<NoInternetDialog>();
        else OkDialog.Tell(LocalizationFieldKey.not_available_pot_desc);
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
