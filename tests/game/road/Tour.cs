using Loc.Commands;
using Tests.Dialogs;
using Tests.Shell;

namespace Tests.Road;

/// <summary>Goes through all that players see on their way from the title view through a level, in one language.</summary>
sealed class Tour : IDisposable
{
    /// <summary>So early nothing opens on the map by itself; so late a level has all its boosters.</summary>
    const int LevelOnMap = 6, LevelToPlay = 20;

    static readonly (string Name, Action<Tour> Open)[] atTitle =
    [
        ("title", static _ => { }),
        ("policy", static _ => UIManager.OpenDialog<NativeDialogPP>().Initialize(new("ui_policy_text", new("OK", null, true)))),
        ("consent", static _ => PrivacyDialogs.ShowAdsConsentDialog()),
        ("consent again", static _ => PrivacyDialogs.ShowRevokeChangeConsent()),
        ("settings", static _ => UIManager.OpenDialog<SettingsDialog, AnimateTransition>()),
        ("question", static _ => UIManager.OpenDialog<ConfirmDialog>().Initialize(nameof(LocalizationFieldKey.exit_game))),
        ("message", static _ => UIManager.OpenDialog<OkDialog, AnimateTransition>().Initialize(LocalizationFieldKey.not_available_purch)),
        ("information", static _ => UIManager.OpenDialog<InfoDialog>().Initialize(nameof(LocalizationFieldKey.attention), nameof(LocalizationFieldKey.exit_predefeat_txt), null)),
        ("no network", static _ => UIManager.OpenDialog<NoInternetDialog, AnimateTransition>()),
        ("update", static _ => UIManager.OpenDialog<UpdateGameDialog>().Initialize(new(false, 12))),
        ("gift", static _ => UIManager.OpenDialog<RewardDialog>().Initialize(1500)),
        ("wait", static _ => UIManager.OpenDialog<GameBlockerDialog>()),
    ];

    static readonly (string Name, Action<Tour> Open)[] atMap =
    [
        ("map", static _ => { }),
        ("before a level", static _ => ((LevelMapScreen)Screen!).OpenLastAvailablePrelevel()),
        ("shop", static _ => App.Controllers.Store.OpenStoreDialog(StatisticLogLocations.LEVEL_MAP)),
        ("purchase", static _ => App.Controllers.Store.Purchase(App.Models.Store.ConsumablePurchases[0])),
        ("green offer", static _ => ShowOffer("quor_starter")),
        ("pink offer", static _ => ShowOffer("quor_awesome")),
        ("blue offer", static _ => ShowOffer("quor_ultimate")),
        ("sale", static _ => UIManager.OpenDialog<AwesomeDealDialog>().Initialize(new("quor_diamonds_pack_6", default, TimeUtils.UtcNow.AddDays(2), 149.99m, 30, ""))),
        ("rate", static _ => UIManager.OpenDialog<RateUsDialog>()),
        ("thanks", static _ => UIManager.OpenDialog<RateUsThanksDialog>()),
        ("sorry", static _ => UIManager.OpenDialog<RateUsSorryDialog>()),
    ];

    static readonly (string Name, Action<Tour> Open)[] inLevel =
    [
        ("level", static _ => { }),
        ("goals", static _ => LevelDialogs.Current.AnnounceGoals(App.Location!.Model.Goals, static () => { })),
        ("shuffle", static _ => LevelDialogs.Current.AnnounceReshuffle(static () => { })),
        ("praise", static _ => LevelDialogs.Current.Praise(2, static () => { })),
        ("all goals reached", static _ => LevelDialogs.Current.AnnounceCompleted(App.Location!.Model.LocationData, static () => { })),
        ("pause", static tour => tour.Test.Press("pauseButton")),
        ("leave", static _ => UIManager.OpenDialog<ConfirmExitDialog, AnimateTransition>().Initialize((LocationScreen)Screen!)),
        ("booster", static tour => tour.Test.Press(((LocationScreen)Screen!).BoosterButtons[0].Object.Get<Button>()!)),
        ("buy a booster", static _ => UIManager.OpenDialog<BuyBoosterDialog, AnimateTransition>().Initialize(App.Models.BoosterStore.Items[BoosterType.BombBooster])),
        ("continue", static _ => LevelDialogs.Current.OfferContinue(1, [], App.Location!.Model.Goals.Goals)),
        ("give up", static tour =>
        {
            LevelDialogs.Current.OfferContinue(3, [], App.Location!.Model.Goals.Goals);
            tour.Test.Press("exitButton");
        }),
        ("won", static _ => ShowResult(true)),
        ("lost", static _ => ShowResult(false)),
    ];

    readonly GameRun run = new();
    readonly LanguagesList language;

    public Tour(LanguagesList language) => this.language = language;

    public TestHost Test => run.Test;

    static BaseScreen? Screen => UIManager.ScreenManager.CurrentScreen;

    /// <summary>Names each sight when it has been opened.</summary>
    public IEnumerable<string> Go()
    {
        WaitFor<HomeScreen>();
        Language.SetTranslations(language);
        Test.Press("template");
        Test.Until(() => !UIManager.DialogManager.DialogsShown);
        foreach (var name in Show(atTitle)) yield return name;

        UIManager.ChangeScreen<PrehistoryScreen>();
        for (var pictures = 1; pictures < 3; pictures++) Test.Press("nextButton");
        yield return "story";

        for (var level = 1; level < LevelOnMap; level++) App.SaveData.SetStarsCount(level, 1 + level % 3);
        (App.Models.MapProgressManager.MaxDoneLevel, App.Models.MapProgressManager.LastUnlockedLevel) = (LevelOnMap - 1, LevelOnMap);
        UIManager.ChangeScreen<LevelMapLoaderScreen>()!.Initialize(new());
        WaitFor<LevelMapScreen>();
        foreach (var name in Show(atMap)) yield return name;

        App.Controllers.Locations.Play(App.Models.Map.GetLocations()[LevelToPlay - 1]);
        WaitFor<LocationScreen>();
        Test.Until(() => Screen is LocationScreen { IsPauseAvaliable: true } && !UIManager.DialogManager.DialogsShown, 30);
        foreach (var name in Show(inLevel)) yield return name;
    }

    public void Dispose() => run.Dispose();

    IEnumerable<string> Show((string Name, Action<Tour> Open)[] sights)
    {
        foreach (var (name, open) in sights)
        {
            open(this);
            yield return name;
            if (UIManager.DialogManager.TopDialog is UseBoosterDialog) open(this);
            else
                foreach (var dialog in UIManager.DialogManager.Dialogs) UIManager.ForceCloseDialog(dialog);
            App.Location?.Resume();
            Test.Seconds(2);
        }
    }

    void WaitFor<S>() where S : BaseScreen => Test.Until(() => Screen is S { Phase: ViewPhase.Shown } && UIManager.loadingScreen == null, 30);

    static void ShowOffer(string id) => UIManager.OpenDialog<ShopOffersDialog>().Initialize((BaseShopOfferData)App.Models.Store.GetDataById(id)!);

    static void ShowResult(bool win)
    {
        using var steps = LevelDialogs.Current.ShowResult(new() { Location = App.Location!.Model.LocationData, Win = win, Stars = 3, Score = 123456 });
        steps.MoveNext();
    }
}
