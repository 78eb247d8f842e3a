/// <summary>Hands out diamonds; they are the player's as soon as the dialog is fully seen.</summary>
public sealed class RewardDialog : DataContextDialog<int>
{
    [Bind] readonly Label coinsCountText = null!;
    [Bind] readonly SceneObject bowl = null!;
    [Bind] readonly Button thanksButton = null!;
    [Bind] readonly TextTranslator titleText = null!, descriptionText = null!;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Seen;

    [Spare] public void SetCustomTitle(LocalizationFieldKey titleKey, params object[] args) => titleText.Show(titleKey, args);

    [Spare] public void SetCustomDescription(LocalizationFieldKey descriptionKey, params object[] args) => descriptionText.Show(descriptionKey, args);

    protected override void OnCreated() => AddController(thanksButton, Close);

    protected override void OnInitialize() => coinsCountText.Text = $"{ContextData}";

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        Handover.Hold(this, new Present(ItemType.Diamonds, ContextData, bowl, bowl));
        App.Models.User.Coins.AddDiamonds(ContextData);
    }

    protected override void OnBackButton() => Close();
}
