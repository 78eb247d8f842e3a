/// <summary>Welcomes the player among friends, with the gift for the first login.</summary>
public sealed class FBConnectRewardDialog : BaseDialog
{
    [Bind] readonly Label coinsCountText = null!;
    [Bind] readonly SceneObject bowl = null!;
    [Bind] readonly Button thanksButton = null!;

    public override CoinsPanelViewData? CoinsPanel => CoinsPanelViewData.Seen;

    protected override void OnCreated()
    {
        coinsCountText.Text = $"+{AppConfig.FbConnectReward}";
        AddController(thanksButton, Close);
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        Handover.Hold(this, new Present(ItemType.Diamonds, AppConfig.FbConnectReward, bowl, bowl));
        App.Models.User.Coins.AddDiamonds(AppConfig.FbConnectReward);
        App.Controllers.FbController.OnRewardGot();
    }
}
