/// <summary>Connects the player with friends and parts them again: the wait, the gift for the first login, and the message at the end.</summary>
public sealed class FbController
{
    Action? buttonUpdate;

    static OrvaneMain Cloud => OrvaneMain.Instance;

    /// <summary>Raised after each login and logout, also when it failed.</summary>
    public event Action? OnFBButtonUpdate { add => buttonUpdate = buttonUpdate.With(value); remove => buttonUpdate -= value; }

    /// <summary>Without a social network nothing on the screen speaks of friends.</summary>
    public bool IsSupported => FacebookApi.Network != null;
    public bool IsConnected => Cloud.Fb.IsConnected;

    /// <summary>Who has just begun is not asked for friends.</summary>
    public bool FacebookConnectEnabled => App.Models.MapProgressManager.MaxDoneLevel > 5;

    /// <summary>The first login brings a gift.</summary>
    public bool IsRewardDue => !Cloud.DataSave.FbRewardGotten.Value;

    static bool IsOffline => !Host.One<Device>().IsOnline && (FacebookApi.Network is { NeedsNetwork: true } || CloudConfig.API_URL.Length > 0);

    /// <param name="location">Where in the game the button is.</param>
    public void FBConnectDisconnect(StatisticLogLocations location)
    {
        if (IsOffline) UIManager.OpenDialog<NoInternetDialog, AnimateTransition>();
        else if (!IsConnected) StartConnectToFB(location);
        else
        {
            var question = UIManager.OpenDialog<ConfirmDialog>(DialogOrderLevel.High);
            question.Initialize(LocalizationFieldKey.LOGOUT_DESC);
            question.confirmAction = Disconnect;
        }
    }

    /// <summary>The player has the gift for the first login. Nobody gets it twice.</summary>
    public void OnRewardGot()
    {
        Cloud.OnFBRewardGot();
        GameEconomy.LogPresent(ItemType.Diamonds, AppConfig.FbConnectReward, StatisticLogLocations.FB_REWARD_SETTING);
        App.Controllers.StatisticController.LogEvent("FacebookReward");
        buttonUpdate.SafeInvoke();
    }

    void StartConnectToFB(StatisticLogLocations location)
    {
        var blocker = Block();
        Cloud.Fb.LoginToFacebook(location, success =>
        {
            // What is said after a login takes its place at once.
            if (success) UIManager.ForceCloseDialog(blocker);
            else blocker.Close();
            buttonUpdate.SafeInvoke();
            if (!success)
            {
                if (FacebookApi.Network is not { IsLoginUnwanted: true }) OkDialog.Tell(LocalizationFieldKey.connect_facebook_desc_2);
            }
            else if (IsRewardDue) ShowAnew(GiveReward);
            else ShowAnew(static () => OkDialog.Tell(LocalizationFieldKey.TXT_SuccConnect));
        });
    }

    void Disconnect()
    {
        var blocker = Block();
        Cloud.Fb.DisconnectFacebook(success =>
        {
            blocker.Close();
            buttonUpdate.SafeInvoke();
            if (!success) OkDialog.Tell(LocalizationFieldKey.facebook_logout_desc_fail);
            else if (UIManager.ScreenManager.IsCurrentScreen<HomeScreen>()) TellLogout();
            else UIManager.ChangeScreen<HomeLoaderScreen>()?.Initialize(TellLogout);
        });

        static BaseDialog TellLogout() => OkDialog.Tell(LocalizationFieldKey.facebook_logout_desc);
    }

    /// <summary>At once, over whatever is open: who had to wait for it could log in again, or close the game without it.</summary>
    void GiveReward()
    {
        var dialog = UIManager.OpenDialog<BatchDialog, AnimateTransition>();
        dialog.OnGotAction = OnRewardGot;
        dialog.Initialize(new(AppConfig.FbConnectReward)
        {
            ItemType = ItemType.Diamonds, Description = nameof(LocalizationFieldKey.FREE_BONUS_DESC_2), LogGot = false,
        });
    }

    /// <summary>Another progress may have come with the login, so the map is drawn anew before anything is said.</summary>
    static void ShowAnew(Action speak)
    {
        if (!UIManager.ScreenManager.IsCurrentScreen<LevelMapScreen>())
        {
            speak();
            return;
        }
        UIManager.ScreenManager.ScreenChanged += OnChanged;
        ScreenUpdateManager.RestartCurrentScreen();

        void OnChanged(string screen)
        {
            UIManager.ScreenManager.ScreenChanged -= OnChanged;
            speak();
        }
    }

    /// <summary>Holds the player up until it is closed: each login and logout has an end.</summary>
    static GameBlockerDialog Block()
    {
        var blocker = UIManager.OpenDialog<GameBlockerDialog, InstantTransition>(DialogOrderLevel.OverAll);
        (blocker.AutoClose, blocker.IgnoreForceClose) = (false, true);
        return blocker;
    }
}
