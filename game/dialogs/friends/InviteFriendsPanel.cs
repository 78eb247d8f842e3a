/// <summary>Lets the player log in, and then invite friends.</summary>
public sealed class InviteFriendsPanel : BaseViewItem
{
    [Bind] readonly Button connectButton = null!, inviteButton = null!;

    protected override void OnCreated()
    {
        AddController(connectButton, static () => App.Controllers.FbController.FBConnectDisconnect(StatisticLogLocations.SETTINGS));
        AddController(inviteButton, static () => OrvaneMain.Instance.FbHelper.InviteFacebookFriends("panel"));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        App.Controllers.FbController.OnFBButtonUpdate += UpdateView;
        UpdateView();
    }

    protected override void OnDisabled()
    {
        App.Controllers.FbController.OnFBButtonUpdate -= UpdateView;
        base.OnDisabled();
    }

    void UpdateView()
    {
        var friends = App.Controllers.FbController;
        (connectButton.Object.IsOn, inviteButton.Object.IsOn) = (friends is { IsSupported: true, IsConnected: false }, friends.IsConnected);
    }
}
