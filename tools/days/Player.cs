using Loc.Bot;

namespace DaysTool;

/// <summary>Plays one visit by its habits, and reads what is shown.</summary>
sealed class Player(Host host, Habits habits, int levels, int seed) : Clicker(host, seed)
{
    const float Reading = .7f, LookAround = 2, Aiming = 1.5f;

    /// <summary>Steps without a dialog.</summary>
    const int Calm = 3;

    /// <summary>A booster is kept for a level that is nearly won, and for its last moves.</summary>
    const float NearlyWon = .75f;
    const int LastMoves = 4, BoostersALevel = 2;

    /// <summary>There is a diamond pack to buy when fewer are left.</summary>
    const int FewDiamonds = 900;

    /// <summary>So many scenes are enough for one visit.</summary>
    const int Scenes = 4;

    /// <summary>Who has won all levels plays some of the last again.</summary>
    const int Replays = 3;

    BaseDialog? read, broughtToShop;
    int calm, boosters, scenes;

    /// <summary>Told of each level that has ended: how, and its number.</summary>
    public event Action<string, int>? Ended;

    /// <summary>Seconds that the game's clock doesn't see, since they are only waited.</summary>
    public double Thought { get; private set; }
    public int Played { get; private set; }
    public bool IsDone { get; private set; }

    /// <summary>What opens now was asked for on the map.</summary>
    public bool HasAsked { get; private set; }

    static int MaxDone => App.Models.MapProgressManager.MaxDoneLevel;
    static int Diamonds => App.Models.User.Coins.TotalCount;
    static decimal Money => PurchaseService.Current.PracticeMoney ?? 0;

    protected override void Act(BaseDialog? dialog)
    {
        if (dialog != null) calm = 0;
        if (dialog is SceneDialog) return;
        if (dialog is UseBoosterDialog booster) Aim(booster);
        else if (dialog is { buttonsEnabled: true } && dialog != read) Read(dialog);
        else if (dialog == null && UIManager.ScreenManager.CurrentScreen is LevelMapScreen map && calm < Calm) LookAt(map);
        else base.Act(dialog);
    }

    protected override Button? Choose(BaseView view)
    {
        if (view is LevelMapScreen map) return ChooseOnMap(map);
        if (view is not BaseDialog) return base.Choose(view);
        var open = Open(view);
        return view switch
        {
            ConfirmDialog question => Find(open, question.IsPositive ? "cancelButton" : "confirmButton"),
            PreLevelDialog => Find(open, Played < levels ? "playButton" : "closeButton"),
            FailLevelDialog => Find(open, Played < levels ? "retryButton" : "closeButton"),
            PrefailDialog offer =>
                WantsMoreMoves(offer)
                    ? Find(open, habits.Buys ? "addMovesButton" : "rewardedAdButton", "addMovesButton")
                    : Find(open, "exitButton", "buttonExit"),
            CompetitionWellcomeDialog => Find(open, habits.Watches ? "buttonContinue" : "buttonClose"),
            LuckyBoxDialog => Find(open, "buttonCollect", "buttonShuffle", "buttonShuffleAds"),
            _ => FindPurchase(view, open) ?? Find(open, "closeButton"),
        } ?? base.Choose(view);
    }

    protected override void Move(Location level)
    {
        if (FindBooster(level) is { } booster)
        {
            boosters++;
            Press(booster);
            return;
        }
        Thought += habits.Seconds;
        base.Move(level);
    }

    protected override HintData Choose(List<HintData> moves) => base.Choose(habits.Skill.See(moves, Choice));

    void Read(BaseDialog dialog)
    {
        read = dialog;
        Rest(Reading);
        if (dialog is not (CompleteLevelDialog or FailLevelDialog)) return;
        Played++;
        boosters = 0;
        Ended?.Invoke(dialog is CompleteLevelDialog ? "wins" : "loses", App.Location!.Model.LocationData.Number);
        IsDone = habits.IsInAHurry && Played >= levels;
    }

    /// <summary>What belongs to a wish comes within a step of it; all that comes later is the map's own.</summary>
    void LookAt(LevelMapScreen map)
    {
        calm = map.IsQuiet ? calm + 1 : 0;
        if (calm < Calm) return;
        HasAsked = false;
        Rest(LookAround);
    }

    /// <summary>First what is for nothing, then the next level.</summary>
    Button? ChooseOnMap(LevelMapScreen map)
    {
        HasAsked = true;
        if (habits.Watches && scenes < Scenes)
        {
            scenes++;
            var open = Open(map);
            if (!RewardAdButton.IsAdShownMaxTimes() && open.Find(static button => button.Object.FindAbove<RewardAdButton>() != null) is { } scene)
                return scene;
            if (App.LuckyBoxManager.GetState() == LuckyBoxState.AvailableNow
                && open.Find(static button => button.Object.FindAbove<LuckyBoxMapIcon>() != null) is { } box)
                return box;
        }
        var isOver = MaxDone >= AppConfig.LevelCount;
        IsDone = Played >= (isOver ? Math.Min(levels, Replays) : levels);
        return IsDone ? null : Find(map, isOver ? AppConfig.LevelCount - Played : MaxDone + 1);
    }

    /// <summary>Who has too few diamonds for it is led to the shop, and goes there once.</summary>
    bool WantsMoreMoves(PrefailDialog offer)
    {
        if (App.Location!.Model.Goals.Progress < habits.GoesOn.Done) return false;
        var price = PrefailDialog.MOVES_PRICES[Math.Min(offer.ContextData.attemp, PrefailDialog.MOVES_PRICES.Count) - 1];
        if (Diamonds >= Math.Max(price, habits.GoesOn.Diamonds)) return true;
        if (!habits.Buys || broughtToShop == offer) return false;
        broughtToShop = offer;
        return true;
    }

    /// <summary>The dearest that can be paid; from the shop only when diamonds run out.</summary>
    Button? FindPurchase(BaseView view, List<Button> open)
    {
        if (!habits.Buys || (view is StoreDialog && Diamonds >= FewDiamonds && App.Location == null)) return null;
        return open.FindAll(static button => Price(button) is { } price && price <= Money).MaxBy(Price);

        static decimal? Price(Button button) => button.Object.Get<PurchaseButton>()?.ContextData?.DefaultPrice;
    }

    Button? FindBooster(Location level)
    {
        if (boosters >= BoostersALevel || level.Model.Completion.Data.Value > LastMoves || level.Model.Goals.Progress < NearlyWon) return null;
        return ((LocationScreen)level.LocScreen!).BoosterButtons.Where(static button =>
            button.ContextData is { IsAvalible: true, Count.Value: > 0 } && IsOpen(button.Object.Get<Button>()!))
            .MaxBy(static button => button.ContextData.Count.Value)?.Object.Get<Button>();
    }

    void Aim(UseBoosterDialog dialog)
    {
        if (App.Location is not { State: LocState.UseBooster } level || dialog is not { buttonsEnabled: true, IsUsingBooster: false }) return;
        var sight = new MoveSight();
        sight.Read();
        var targets = level.Grid.GetAllElements().FindAll(static element => element.Input is { Enabled: true, CanUseBooster: true });
        if (targets.Count == 0) return;
        Click(Place(targets.MaxBy(target => sight.Judge(dialog.ContextData, target.Point))!.Point));
        Rest(Aiming);
    }
}
