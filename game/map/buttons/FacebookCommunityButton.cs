/// <summary>
/// Connects the player with friends. Where that is done or can't be, it leads to the page where players meet, if the game has one.
/// A badge tells that there is news since the last visit.
/// </summary>
public sealed class FacebookCommunityButton : Component
{
    [Bind] readonly Button button = null!;
    [Bind] readonly SceneObject connectBlock = null!, communityBlock = null!, rewardBlock = null!, notificationBlock = null!;

    static FbController Friends => App.Controllers.FbController;
    static bool CanConnect => Friends is { IsSupported: true, IsConnected: false };

    static bool HasNews
    {
        get
        {
            var save = App.SaveData;
            if (App.Models.RemoteConfig.CommunityNotifications is not { Enabled: true, UpdateTime: var time }) return false;
            save.LastCommunityClicked.Limit(TimeUtils.UtcNow);
            return save.CommunityButtonNeverClicked.Value || (time <= TimeUtils.UtcNow && save.LastCommunityClicked.Value <= time);
        }
    }

    protected override void OnCreated()
    {
        button.Clicked += OnClick;
        Friends.OnFBButtonUpdate += UpdateBlocks;
        UpdateBlocks();
    }

    void UpdateBlocks()
    {
        Object.IsOn = CanConnect || AppConfig.LinkGameCommunity.Length > 0;
        connectBlock.IsOn = CanConnect;
        communityBlock.IsOn = !CanConnect;
        rewardBlock.IsOn = CanConnect && Friends.IsRewardDue;
        notificationBlock.IsOn = !CanConnect && HasNews;
    }

    void OnClick()
    {
        if (CanConnect)
        {
            Friends.FBConnectDisconnect(StatisticLogLocations.LEVEL_MAP);
            return;
        }
        if (!Host.One<Device>().IsOnline)
        {
            UIManager.OpenDialog<NoInternetDialog>();
            return;
        }
        App.SaveData.CommunityButtonNeverClicked.Value = false;
        App.SaveData.LastCommunityClicked.Value = TimeUtils.UtcNow;
        UpdateBlocks();
        Host.One<Device>().Open(AppConfig.LinkGameCommunity);
        GameEconomy.LogDialog(StatisticDialogType.Community, nameof(StatisticLogLocations.LEVEL_MAP));
    }
}
