/// <summary>Logs the player in or out. A badge promises the gift for the first login.</summary>
public sealed class FBConnectButton : Component
{
    [Bind] readonly TextTranslator FBText = null!;
    [Bind] readonly SceneObject rewardImage = null!;

    /// <summary>Where in the game the button is.</summary>
    public StatisticLogLocations Location { get; set; }

    static FbController Friends => App.Controllers.FbController;

    protected override void OnCreated()
    {
        Object.Get<Button>()!.Clicked += () => Friends.FBConnectDisconnect(Location);
        Friends.OnFBButtonUpdate += UpdateButtonState;
    }

    protected override void OnEnabled() => UpdateButtonState();

    void UpdateButtonState()
    {
        FBText.SetKey(Friends.IsConnected ? LocalizationFieldKey.BTN_Logout : LocalizationFieldKey.BTN_Connect);
        FBText.Translate();
        rewardImage.IsOn = !Friends.IsConnected && Friends.IsRewardDue;
    }
}
