/// <summary>Lets the player log in, and then invite friends.</summary>
public sealed class InviteFriendsPanel : BaseViewItem
{
    [Bind] readonly Button connectButton = null!, inviteButton = null!;

    protected override void OnCreated()
    {
        AddController(connectButton, static () => App.Controllers.FbController.FBConnectDisconnect(StatisticLogLocations.SETTINGS));
        AddController(inviteButton, static () => OrvaneMain.Instance.FbHelper.InviteFacebookFriends("panel"));
        App.Controllers.FbController.OnFBButtonUpdate += UpdateView;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateView();
    }

    void UpdateView()
    {
        var friends = App.Controllers.FbController;
        (connectButton.Object.IsOn, inviteButton.Object.IsOn) = (friends is { IsSupported: true, IsConnected: false }, friends.IsConnected);
    }
}
