namespace Gameplay.GoldenPot;

/// <summary>
/// A pot that takes some diamonds for every level that is won. From a certain content on the player can buy it as it is, and it shows itself on
/// the map whenever it has reached another state.
/// </summary>
public sealed partial class GoldenPotGameEvent(GoldenPotGameEventModel model, GoldenPotGameEventProgress progress)
{
    GoldenPotEventDialog? potEventDialog;
    Action<GoldenPotGameEventProgress>? updated;

    /// <summary>Raised when the content or the state has changed, or the pot has shown itself.</summary>
    public event Action<GoldenPotGameEventProgress>? ProgressOfGameEventHasUpdatedEvent
    {
        add => updated = updated.With(value);
        remove => updated -= value;
    }

    [Spare] public GoldenPotGameEventModel Model => model;
    public GoldenPotGameEventProgress Progress => progress;

    /// <summary>The map shows the pot.</summary>
    public bool IsActive => model.Enabled && MaxDoneLevel >= model.EventLevelBegin && progress is { HasStarted: true, HasEnded: false };

    /// <summary>The pot has something to show on the map: each of its states once, and a full one once a day.</summary>
    public bool IsNews => IsActive && (!progress.ShowedForceWindowForCurrectProgress || (progress.CurrentState == PotState.FULL && IsDailyShowDue));

    /// <summary>What the pot holds can be bought now.</summary>
    public bool IsForSale => progress.CurrentState is PotState.MIN_VALUE_COLLECTED or PotState.FULL;

    /// <summary>Levels fill the pot. A pot that was bought takes no more, because nobody could get that out.</summary>
    public bool ReadyToAnnounce => CanBegin(model) && progress.HasStarted;

    static StoreController Store => App.Controllers.Store;
    static long MaxDoneLevel => App.Models.MapProgressManager.MaxDoneLevel;

    static bool IsDailyShowDue
    {
        get
        {
            App.SaveData.PotDialogShowDate.Limit(TimeUtils.Now);
            return App.SaveData.PotDialogShowDate.Value.AddDays(1) <= TimeUtils.Now;
        }
    }

    /// <summary>The level before the first one that counts is done.</summary>
    public static bool CanBegin(GoldenPotGameEventModel model) =>
        model is { Enabled: true, EventLevelBegin: > 0 } && MaxDoneLevel >= model.EventLevelBegin - 1;

    public void Init()
    {
        CompleteModeController.OnLevelCompleted += OnLevelCompleted;
        UpdateCurrentState(false);
        App.Models.Store.AddPotDiamondsGetter(() => progress.CurrentValue);
        Store.PurchaseSucceedEvent += OnPurchased;
        Store.ReportUnconfirmed();
    }

    public void Dispose()
    {
        CompleteModeController.OnLevelCompleted -= OnLevelCompleted;
        Store.PurchaseSucceedEvent -= OnPurchased;
    }

    public GoldenPotEventDialog ShowPotDialog()
    {
        var dialog = UIManager.OpenDialog<GoldenPotEventDialog, AnimateTransition>();
        dialog.Initialize(new(progress.CurrentValue, model.maxValue, model.minValue, progress.CurrentState));
        progress.ShowedWelcome = true;
        App.SaveData.PotDialogShowDate.Value = TimeUtils.Now;
        Follow(dialog);
        if (progress.ShowedForceWindowForCurrectProgress) return dialog;
        progress.ForceShowedOnStates.Add(progress.CurrentState);
        updated.SafeInvoke(progress);
        return dialog;
    }

    /// <summary>Keeps an open dialog at the pot's state.</summary>
    public void Follow(GoldenPotEventDialog dialog)
    {
        potEventDialog = dialog;
        dialog.OnHideEndEvent += _ =>
        {
            if (potEventDialog == dialog) potEventDialog = null;
        };
    }

    /// <param name="force">Tell of it also when the state is the same.</param>
    public void UpdateCurrentState(bool force)
    {
        var state = progress.CurrentValue < model.minValue ? PotState.NOT_ENOUGH
            : progress.CurrentValue < model.maxValue ? PotState.MIN_VALUE_COLLECTED : PotState.FULL;
        if (state == progress.CurrentState && !force) return;
        progress.CurrentState = state;
        updated.SafeInvoke(progress);
        potEventDialog?.RefreshState(progress.CurrentValue, state);
    }

    /// <summary>Fills the pot for a level that was won.</summary>
    public PotChange Add(bool tips, int movesLeft, int currentLevel)
    {
        var before = progress.CurrentState;
        var added = AddValue(tips, movesLeft, currentLevel);
        return new(added, progress.CurrentValue, before, progress.CurrentState);
    }

    /// <summary>Returns what the pot really took.</summary>
    public int AddReal(int value)
    {
        value = Math.Min(value, model.maxValue - progress.CurrentValue);
        if (value <= 0) return value;
        progress.CurrentValue += value;
        UpdateCurrentState(true);
        return value;
    }

    /// <summary>Empties the pot.</summary>
    public void Reset()
    {
        (progress.ShowedWelcome, progress.HasStarted) = (false, false);
        progress.CurrentValue = 0;
        progress.ForceShowedOnStates.Clear();
        UpdateCurrentState(true);
    }

    /// <summary>Fills the pot up to its next state, for the makers of the game.</summary>
    public void IncreaseSegment()
    {
        if (progress.CurrentState == PotState.NOT_ENOUGH) AddReal(model.minValue - progress.CurrentValue);
        else if (progress.CurrentState == PotState.MIN_VALUE_COLLECTED) AddReal(model.maxValue - progress.CurrentValue);
    }

    /// <summary>Wherever the pot was bought, and however late that became known.</summary>
    void OnPurchased(string storeId)
    {
        if (storeId == App.Models.Store.GoldenPotPurchase.StoreId) Reset();
    }

    int AddValue(bool tips, int movesLeft, int currentLevel)
    {
        if (model.rewards.Find(row => row.level == (tips ? "tips" : "simple")) is not { } reward) return 0;
        var isFirstWin = App.Controllers.Locations.IsFirstWin || MaxDoneLevel < currentLevel;
        return AddReal(isFirstWin ? Math.Max(reward.min, Math.Min(reward.min + movesLeft * reward.move, reward.max)) : reward.min);
    }

    /// <summary>The listener announces the completed level; the pot follows when it has taken something.</summary>
    void OnLevelCompleted(Location level, Action start)
    {
        var data = level.Model.LocationData;
        if (!ReadyToAnnounce || data.NonProductionEditorLevel())
        {
            Announce(start);
            return;
        }
        var number = data.LevelData.LevelNum;
        var tips = App.Controllers.Tips.GetTipDataByLevel(number) is { TipsList.Count: > 0 };
        var change = Add(tips, level.Model.Completion.Data.Value, number);
        // A full pot would only say so each time, and hold up the win.
        if (change.StateBefore == PotState.FULL) Announce(start);
        else Announce(() => level.Queue.Add(new ShowLevelCompleteGoldReserveCommand(change, start), StepQueuePriority.EndGame));

        void Announce(Action then) => level.Queue.Add(new ShowLevelCompleteAnnounceCommand(data, then), StepQueuePriority.EndGame);
    }
}
