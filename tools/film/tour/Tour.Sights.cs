using Orvane;
using Loc.Commands;

namespace FilmTool;

/// <content>What there is to see. A new dialog is added here: then it can be drawn, and is checked in all languages and shapes.</content>
sealed partial class Tour
{
    static readonly (string Name, Action<Tour> Open)[] atTitle =
    [
        ("title", static _ => { }),
        ("policy", static _ => UIManager.OpenDialog<NativeDialogPP>().Initialize(new(LocalizationFieldKey.ui_policy_text, new("OK", null, true)))),
        ("consent", static _ => PrivacyDialogs.ShowAdsConsentDialog()),
        ("consent again", static _ => PrivacyDialogs.ShowRevokeChangeConsent()),
        ("permission", static _ => UIManager.OpenDialog<ConsentDialog>().Initialize(new(
            nameof(LocalizationFieldKey.attention), nameof(LocalizationFieldKey.ui_consent_text),
            nameof(LocalizationFieldKey.BTN_Yes), nameof(LocalizationFieldKey.BTN_No)) { UseTranslation = true })),
        ("settings", static _ => UIManager.OpenDialog<SettingsDialog, AnimateTransition>()),
        ("policy in words", static _ => UIManager.OpenDialog<PolicyDialog, AnimateTransition>()),
        ("support", static _ => UIManager.OpenDialog<ContactSupportDialog>().Initialize(ConntactSupportProblemData.problems)),
        ("diagnostics", static _ => UIManager.OpenDialog<HiddenInfoDialog>()),
        ("reminders", static _ => UIManager.OpenDialog<NotificationDialog>()),
        ("question", static _ => UIManager.OpenDialog<ConfirmDialog>().Initialize(LocalizationFieldKey.exit_game)),
        ("message", static _ => UIManager.OpenDialog<OkDialog, AnimateTransition>().Initialize(LocalizationFieldKey.not_available_purch)),
        ("information",
            static _ => UIManager.OpenDialog<InfoDialog>().Initialize(LocalizationFieldKey.attention, LocalizationFieldKey.exit_predefeat_txt, null)),
        ("no network", static _ => UIManager.OpenDialog<NoInternetDialog, AnimateTransition>()),
        ("update", static _ => UIManager.OpenDialog<UpdateGameDialog>().Initialize(new(false, 12))),
        ("gift", static _ => UIManager.OpenDialog<RewardDialog>().Initialize(1500)),
        ("question before a scene", static _ => App.Controllers.Ads.ShowRewardedAd(() => { }, () => { }, () => { })),
        ("scene", static _ => SceneDialog.Play("snack", static _ => { })),
        ("another game", static _ => UIManager.OpenDialog<CrossPromoAdsDialog>().Initialize("")),
        ("wait", static _ => UIManager.OpenDialog<GameBlockerDialog>()),
    ];

    static readonly (string Name, Action<Tour> Open)[] atMap =
    [
        ("map", static _ => { }),
        ("gift of the day", static _ => UIManager.OpenDialog<SmartDailyBonusDialog>().Initialize(4)),
        ("gift of boosters", static _ => UIManager.OpenDialog<BatchDialog>().Initialize(new ItemTransaction(3) { ItemType = ItemType.BombBooster })),
        ("chest found", static _ => UIManager.OpenDialog<LevelUpDialog>().Initialize(LevelUpDialogState.GetChest)),
        ("key found", static _ => UIManager.OpenDialog<LevelUpDialog>().Initialize(LevelUpDialogState.GetKey)),
        ("chest to open", static _ => UIManager.OpenDialog<LevelUpDialog>().Initialize(LevelUpDialogState.OpenChest)),
        ("key lost", static _ => UIManager.OpenDialog<LevelUpAnnounceDialog>()),
        ("contest", static _ => UIManager.OpenDialog<CompetitionWellcomeDialog>().Initialize(Contest)),
        ("table of the contest", static _ => UIManager.OpenDialog<CompetitionDialog>().Initialize(new(Contest, Table(), false))),
        ("prize of the contest", static _ => UIManager.OpenDialog<CompetitionRewardDialog>().Initialize(new(1, Contest.rewards[1]))),
        ("way to the lucky box", static _ => ShowLuckyBox(Screen!.Object.FindBelow<LuckyBoxMapIcon>(inactive: true)!)),
        ("lucky box", static _ => UIManager.OpenDialog<LuckyBoxDialog>()),
        ("prize of the lucky box", static _ => UIManager.OpenDialog<LuckyBoxRewardDialog>().Initialize(App.LuckyBoxManager.GetRandomReward(true))),
        ("pot", static _ => UIManager.OpenDialog<GoldenPotEventDialog>().Initialize(Pot)),
        ("pot explained", static _ => UIManager.OpenDialog<GoldenPotHelperDialog>().Initialize(Pot)),
        ("remove adverts", static _ => UIManager.OpenDialog<RemoveAdsDialog>()),
        ("before a level", static _ => ((LevelMapScreen)Screen!).OpenLastAvailablePrelevel()),
        ("box before a level", static _ =>
        {
            App.Models.RemoteConfig.RewardedAdsData.OfferBeforeLevels(true);
            UIManager.OpenDialog<PreLevelDialog>().Initialize(App.Models.Map.GetLocations()[LevelToPlay - 1]);
        }),
        ("shop", static _ => App.Controllers.Store.OpenStoreDialog(StatisticLogLocations.LEVEL_MAP)),
        ("purchase", static _ => App.Controllers.Store.Purchase(App.Models.Store.ConsumablePurchases[0])),
        ("thanks for a purchase",
            static _ => PurchasedDialog.Tell(LocalizationFieldKey.ads_removed, App.Models.Store.GetDataById("quor_common_02")!.Items)),
        ("green offer", static _ => ShowOffer("quor_starter")),
        ("pink offer", static _ => ShowOffer("quor_awesome")),
        ("blue offer", static _ => ShowOffer("quor_ultimate")),
        ("sale", static _ => UIManager.OpenDialog<AwesomeDealDialog>().Initialize(
            new("quor_diamonds_pack_6", default, TimeUtils.UtcNow.AddDays(2), 149.99m, 30, ""))),
        ("friends", static _ => PracticeFriendsDialog.Ask(Engine.Host.One<PracticePeople>().All, static _ => { })),
        ("gift for friends", static _ => UIManager.OpenDialog<FBConnectRewardDialog>()),
        ("two saved games", static _ => UIManager.OpenDialog<LoadProgressDialog, AnimateTransition>().Initialize(
            new(new() { ["maxDoneLevel"] = 120, ["diamonds"] = 500, ["realDiamond"] = 30 }))),
        ("last level won", static _ => UIManager.OpenDialog<AllLevelsDoneDialog>()),
        ("rate", static _ => UIManager.OpenDialog<RateUsDialog>()),
        ("thanks", static _ => UIManager.OpenDialog<RateUsThanksDialog>()),
        ("sorry", static _ => UIManager.OpenDialog<RateUsSorryDialog>()),
        ("map with all its buttons", static _ => ShowButtons((LevelMapScreen)Screen!)),
    ];

    static readonly (string Name, Action<Tour> Open)[] inLevel =
    [
        ("level", static _ => { }),
        ("goals", static _ => LevelDialogs.Current.AnnounceGoals(App.Location!.Model.Goals, static () => { })),
        ("shuffle", static _ => LevelDialogs.Current.AnnounceReshuffle(static () => { })),
        ("praise", static _ => LevelDialogs.Current.Praise(2, static () => { })),
        ("all goals reached", static _ => LevelDialogs.Current.AnnounceCompleted(App.Location!.Model.LocationData, static () => { })),
        ("pause", static tour => tour.Press("pauseButton")),
        ("leave", static _ => UIManager.OpenDialog<ConfirmExitDialog, AnimateTransition>().Initialize((LocationScreen)Screen!)),
        ("leave the game", static _ => UIManager.OpenDialog<ExitAppConfirmDialog, AnimateTransition>().Initialize((LocationScreen)Screen!)),
        ("tip", static _ => LevelDialogs.Current.ShowTip(App.Controllers.Tips.GetTipDataByLevel(1)!.TipsList[0])),
        ("booster", static tour => tour.Press(((LocationScreen)Screen!).BoosterButtons[0].Object.Get<Button>()!)),
        ("buy a booster", static _ => UIManager.OpenDialog<BuyBoosterDialog, AnimateTransition>().Initialize(
            App.Models.BoosterStore.Items[BoosterType.BombBooster])),
        ("continue", static _ => LevelDialogs.Current.OfferContinue(1, [], App.Location!.Model.Goals.Goals)),
        ("continue with bombs", static _ => UIManager.OpenDialog<PrefailWithBoosterDialog, AnimateTransition>().Initialize(
            new(2, [new(null, ElementType.FlyBomb, 2), new(null, ElementType.AreaBomb, 1)], App.Location!.Model.Goals.Goals))),
        ("give up", static tour =>
        {
            LevelDialogs.Current.OfferContinue(3, [], App.Location!.Model.Goals.Goals);
            tour.Press("exitButton");
        }),
        ("pot fills", static _ => UIManager.OpenDialog<GoldenPotAnnounceDialog, AnimateTransition>().Initialize(new(25, 325, default, default))),
        ("won", static _ => ShowResult(true)),
        ("lost", static _ => ShowResult(false)),
        ("won among friends", static tour =>
        {
            tour.MeetFriends();
            ShowResult(true);
        }),
        ("next level among friends", static _ => UIManager.OpenDialog<PreLevelDialog>().Initialize(App.Location!.Model.LocationData)),
    ];

    static BaseScreen? Screen => UIManager.ScreenManager.CurrentScreen;

    static GoldenPotEventDialog.Data Pot => new(5400, 7200, 3600, GoldenPotGameEvent.PotState.MIN_VALUE_COLLECTED);

    static CompetitionConfig.Data Contest => App.CompetitionManager.configData!.Configs[^1];

    static List<CompetitionPlaceItem> Table() =>
    [
        .. Enumerable.Range(0, 11).Select(static place => new CompetitionPlaceItem
        {
            index = place, collected = 1239 - 97 * place, playerId = place == 4 ? OrvaneMain.Instance.PlayerId : $"bot00{place % 10}",
        }),
    ];

    /// <summary>It shows itself only to who has come just so far.</summary>
    static void ShowLuckyBox(LuckyBoxMapIcon icon)
    {
        (icon.Object.IsOn, App.SaveData.MaxDoneLevel.Value) = (true, LevelOfLuckyBox);
        var dialog = UIManager.OpenDialog<LuckyBoxDialogTipMapIcon>();
        dialog.Initialize(icon);
        dialog.OnHideEndEvent += _ => (icon.Object.IsOn, App.SaveData.MaxDoneLevel.Value) = (false, LevelOnMap - 1);
    }

    /// <summary>So full is the map on a good day.</summary>
    static void ShowButtons(LevelMapScreen map)
    {
        map.CompetitionEventButton.Init(Contest, static () => { });
        Below<SpecialOffersContainer>().Enabled = false;
        foreach (var offer in map.Object.AllBelow<SpecialOfferIcon>(inactive: true)) offer.Show(TimeUtils.UtcNow.AddHours(50), 30, static () => { });
        Component[] buttons = [Below<LuckyBoxMapIcon>(), Below<LevelUpButtonPopup>(), Below<GoldenPotButton>(), Below<RemoveAdsButton>()];
        foreach (var button in buttons) button.Object.IsOn = true;
        Below<GoldenPotButton>().Object.FindBelow<Label>()!.Text = LocalizationFieldKey.full_word.Translate();

        C Below<C>() where C : Component => map.Object.FindBelow<C>(inactive: true)!;
    }

    static void ShowOffer(string id) => UIManager.OpenDialog<ShopOffersDialog>().Initialize((BaseShopOfferData)App.Models.Store.GetDataById(id)!);

    /// <summary>The player is one of the practice friends, and the others have come as far.</summary>
    void MeetFriends()
    {
        App.Models.LeaderBoardManager.LeaderBoardEnabled = true;
        App.SaveData.SetScoreCount(LevelToPlay, 54321);
        (App.Models.MapProgressManager.MaxDoneLevel, App.Models.MapProgressManager.LastUnlockedLevel) = (LevelToPlay, LevelToPlay);
        OrvaneMain.Instance.Fb.LoginToFacebook(StatisticLogLocations.SETTINGS, static _ => { });
        Press("Item [0]");
        Until(static () => OrvaneMain.Instance.Friends.FriendsData.Count > 0);
    }

    static void ShowResult(bool win)
    {
        using var steps =
            LevelDialogs.Current.ShowResult(new() { Location = App.Location!.Model.LocationData, Win = win, Stars = 3, Score = 123456 });
        steps.MoveNext();
    }
}
