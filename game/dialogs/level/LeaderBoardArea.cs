/// <summary>The room for the friends' scores at the lower edge of a dialog, above an advertising banner. No friends are known on a desktop, so it stays empty.</summary>
public sealed class LeaderBoardArea : Component
{
    [Bind] readonly SceneObject leaderBoardObect = null!;

    /// <summary>Shows the scores of this level, once there are friends.</summary>
    public void Show(int levelNumber) => leaderBoardObect.IsOn = App.Controllers.FbController.IsConnected;

    protected override void OnCreated() => leaderBoardObect.IsOn = false;

    protected override void OnEnabled()
    {
        UpdateForPaidUser(App.Models.User.IsPaidUser);
        App.Models.User.UserIsPaidChanged += UpdateForPaidUser;
    }

    protected override void OnDisabled() => App.Models.User.UserIsPaidChanged -= UpdateForPaidUser;

    void UpdateForPaidUser(bool isPaid) => Object.Lay().AnchorMin = new(0, isPaid ? 0 : AppConfig.BannerHeightPortion);
}
