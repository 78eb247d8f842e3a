/// <summary>Hands over one gift, which is the player's as soon as the dialog is filled.</summary>
public sealed class BatchDialog : DataContextDialog<ItemTransaction>
{
    [Bind] readonly Label giftCount = null!;
    [Bind] readonly TextTranslator giftName = null!, giftDescription = null!;
    [Bind] readonly Button thanksButton = null!;

    /// <summary>Called when the player has the gift; to be set before the dialog is initialized.</summary>
    public Action? OnGotAction { get; set; }

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Seen;

    protected override void OnCreated() => AddController(thanksButton, Close);

    protected override void OnInitialize()
    {
        giftCount.Text = $"+{ContextData.Count.Value}";
        giftName.Show(ContextData.SpecialName.Length > 0 ? ContextData.SpecialName : ItemHelper.GetNameTranslation(ContextData.ItemType));
        if (ContextData.Description.Length > 0) giftDescription.Show(ContextData.Description);
        var pictures = new ImageDictionary<ItemType>(Object, "boosterIcons");
        pictures.ShowOnly(ContextData.ItemType);
        if (pictures.TryGetValue(ContextData.ItemType, out var picture))
            Handover.Hold(this, new Present(ContextData.ItemType, ContextData.Count.Value, picture, picture));
        if (!App.Models.User.Give(ContextData.ItemType, ContextData.Count.Value)) return;
        OnGotAction?.Invoke();
        if (ContextData.LogGot) GameEconomy.LogGot(ContextData.ItemType, ContextData.Count.Value, StatisticLogLocations.FREE_BONUS);
    }
}
