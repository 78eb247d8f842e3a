/// <summary>Welcomes the player among friends, with the gift for the first login.</summary>
public sealed class FBConnectRewardDialog : BaseDialog
{
    [Bind] readonly Label coinsCountText = null!;
    [Bind] readonly Button thanksButton = null!;

    protected override void OnCreated()
    {
        coinsCountText.Text = $"+{AppConfig.FbConnectReward}";
        AddController(thanksButton, Close);
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        App.Models.User.Coins.AddDiamonds(AppConfig.FbConnectReward);
        App.Controllers.FbController.OnRewardGot();
    }
}
