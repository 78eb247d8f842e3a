/// <summary>The title view. It also goes on with what the player has still to be asked about privacy.</summary>
public sealed class HomeScreen : BaseScreen
{
    const float SmallestButtons = 1, LargestButtons = 1.35f, UsualShape = 1.25f, Patience = .3f;

    [Bind] readonly Button playButton = null!, settingsButton = null!, prehistoryButton = null!;
    [Bind] readonly SceneObject scenery = null!, quorra = null!, bizzle = null!, buttonsContainer = null!, mainButtonsContainer = null!;

    GameBlockerDialog? blockerDialog;
    Routine? wait;

    public override bool IsQuiet => true;

    static GDPRResolver Privacy => App.Models.ResolverGDPR;

    /// <summary>Begins to paint the garden for a window of so many pixels, on another thread.</summary>
    public static void PreparePlace(int width, int height) => Host.One<StillPictures>().Find(SceneryLook.Title, new(width, height));

    /// <summary>Begins to read how both greet the player, on other threads.</summary>
    public static void PrepareFriends()
    {
        foreach (var act in (string[])["quorra/wave", "bizzle/idle"]) Host.One<Content>().Animation("acting/" + act).Prepare();
    }

    /// <summary>Opens a dialog over this screen, if there is one to open.</summary>
    public void ShowDialog(Func<BaseDialog>? func) => func?.Invoke();

    protected override void OnCreated()
    {
        scenery.Add(new Scenery { Look = SceneryLook.Title });
        quorra.Add(new Friend { Name = "quorra", Habits = ["wave", "idle"] });
        bizzle.Add(new Friend { Name = "bizzle" });
        AddController(playButton, OnPlayClick);
        AddController(settingsButton, static () => UIManager.OpenDialog<SettingsDialog, AnimateTransition>());
        this.NavigationMap<PrehistoryLoaderScreen>(prehistoryButton);
        prehistoryButton.Object.IsOn = App.SaveData.PrehistoryShown.Value;
        buttonsContainer.Add<BannerRoom>();
        FitButtons();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        FitButtons();
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        // Makers, who are led on to their editor at once, are asked nothing here.
        if (UIManager.ScreenManager is { TransitionActive: true } or not { CurrentScreen: HomeScreen }) return;
        if (!Privacy.IsPPAccepted)
        {
            Privacy.OnAcceptPP += OnPPAccepted;
            PrivacyDialogs.CheckForPP();
        }
        else if (!Privacy.IsGDPRChecked) CheckRegion();
        else if (Privacy.IsGDPRUser) PrivacyDialogs.TryShowConsentDialog();
        ReportFirstLaunch();
    }

    protected override void OnHideEnd()
    {
        Privacy.OnAcceptPP -= OnPPAccepted;
        Privacy.OnGDPRCheckResult -= OnGDPRResult;
        base.OnHideEnd();
    }

    protected override void OnBackButton()
    {
        var question = UIManager.OpenDialog<ConfirmDialog>(DialogOrderLevel.High, .5f);
        question.Initialize(LocalizationFieldKey.exit_game);
        question.confirmAction = ExitApplication;
    }

    /// <summary>Slender views have room for larger buttons.</summary>
    void FitButtons()
    {
        var view = Object.Host.Screen.Size;
        mainButtonsContainer.Scale = new(Math.Clamp(view.Y / view.X / UsualShape, SmallestButtons, LargestButtons));
    }

    static void OnPlayClick()
    {
        if (App.SaveData.PrehistoryShown.Value) UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(new());
        else
        {
            App.Controllers.InitialStepController.OnButtonPlay();
            UIManager.ChangeScreen<PrehistoryLoaderScreen>();
        }
    }

    static void ExitApplication()
    {
        Log.Info("Application Quit");
        Host.One<Device>().Quit();
    }

    static void ReportFirstLaunch()
    {
        if (App.SaveData.LogFirstLaunchStep.Value != 1) return;
        App.SaveData.LogFirstLaunchStep.Value = 2;
        App.SaveData.Save();
        App.Controllers.StatisticController.LogEvent("TutSt1");
    }

    void OnPPAccepted()
    {
        Privacy.OnAcceptPP -= OnPPAccepted;
        CheckRegion();
    }

    /// <summary>
    /// The player waits until it is known whether the law asks for a consent. An answer that comes at once is no reason for a show.
    /// </summary>
    void CheckRegion()
    {
        wait = Run(ShowBlockerDialog());
        Privacy.OnGDPRCheckResult += OnGDPRResult;
        Privacy.CheckForGDPR();
    }

    void OnGDPRResult(bool result)
    {
        Privacy.OnGDPRCheckResult -= OnGDPRResult;
        wait?.Stop();
        if (blockerDialog.Exists()) blockerDialog.ForceClose();
        if (result && Privacy.IsGDPRChecked && Privacy.IsGDPRUser) PrivacyDialogs.TryShowConsentDialog();
    }

    IEnumerator<Wait> ShowBlockerDialog()
    {
        yield return Wait.RealSeconds(Patience);
        blockerDialog = UIManager.OpenDialog<GameBlockerDialog>();
        blockerDialog.AutoClose = false;
    }
}
