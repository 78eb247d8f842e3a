/// <summary>Hands over one gift, which is the player's as soon as the dialog is filled.</summary>
public sealed class BatchDialog : DataContextDialog<ItemTransaction>
{
    [Bind] readonly Label giftCount = null!;
    [Bind] readonly TextTranslator giftName = null!, giftDescription = null!;
    [Bind] readonly Button thanksButton = null!;

    /// <summary>Called when the player has the gift; to be set before the dialog is initialized.</summary>
    public Action? OnGotAction { get; set; }

    public override void Close() => Close<AnimateTransition>();

    protected override void OnCreated() => AddController(thanksButton, Close);

    protected override void OnInitialize()
    {
        giftCount.Text = $"+{ContextData.Count.Value}";
        Show(giftName, ContextData.SpecialName.Length > 0 ? ContextData.SpecialName : ItemHelper.GetNameTranslation(ContextData.ItemType));
        if (ContextData.Description.Length > 0) Show(giftDescription, ContextData.Description);
        new ImageDictionary<ItemType>(Object, "boosterIcons").ShowOnly(ContextData.ItemType);
        if (!Give()) return;
        OnGotAction?.Invoke();
        if (ContextData.LogGot) GameEconomy.LogGot(ContextData.ItemType, ContextData.Count.Value, StatisticLogLocations.FREE_BONUS);
    }

    /// <summary>False for what can only be looked at.</summary>
    bool Give()
    {
        var count = ContextData.Count.Value;
        if (ContextData.ItemType == ItemType.Diamonds) App.Models.User.Coins.AddDiamonds(count);
        else if (ItemHelper.GetBooster(ContextData.ItemType) is { } type && App.Models.User.GetBoosterData(type) is { } booster) booster.AddBooster(count);
        else return false;
        return true;
    }

    static void Show(TextTranslator text, string key)
    {
        text.LanguageFieldKey = key;
        text.Translate();
    }
}
