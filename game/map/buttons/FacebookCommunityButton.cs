using Orvane;

/// <summary>Leads to the page where players meet, if the game has one. A badge tells that there is news since the last visit.</summary>
public sealed class FacebookCommunityButton : Component
{
    [Bind] readonly Button button = null!;
    [Bind] readonly SceneObject notificationBlock = null!;

    static bool HasNews
    {
        get
        {
            var save = App.SaveData;
            if (App.Models.RemoteConfig.CommunityNotifications is not { Enabled: true, UpdateTime: var time }) return false;
            return save.CommunityButtonNeverClicked.Value || (time <= TimeUtils.UtcNow && save.LastCommunityClicked.Value <= time);
        }
    }

    protected override void OnCreated()
    {
        button.Clicked += OnClick;
        Object.IsOn = AppConfig.LinkGameCommunity.Length > 0;
    }

    protected override void OnEnabled() => notificationBlock.IsOn = HasNews;

    void OnClick()
    {
        if (!Host.One<Device>().IsOnline)
        {
            UIManager.OpenDialog<NoInternetDialog>();
            return;
        }
        App.SaveData.CommunityButtonNeverClicked.Value = false;
        App.SaveData.LastCommunityClicked.Value = TimeUtils.UtcNow;
        notificationBlock.IsOn = HasNews;
        Host.One<Device>().Open(AppConfig.LinkGameCommunity);
        GameEconomy.LogDialog(StatisticDialogType.Community, nameof(StatisticLogLocations.LEVEL_MAP));
    }
}
