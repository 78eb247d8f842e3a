using Orvane;

namespace Gameplay.GoldenPot;

/// <summary>Holds the one pot: begins it when the player has come far enough, keeps what it holds, and begins anew for another player.</summary>
public sealed class GoldenPotManager
{
    /// <summary>The settings for the next pot; null until it is known whether the server has any.</summary>
    GoldenPotGameEventModel? goldenPotGameEventModel;
    GoldenPotGameEventProgress eventProgress = new();

    public event Action? GameEventStartedEvent;
    public event Action? GameEventEndedEvent;

    public GoldenPotGameEvent? GameEvent { get; private set; }

    static string PlayerId => OrvaneMain.Instance.PlayerId;

    /// <summary>The diamonds of a pot can only be bought, so without a shop there is none.</summary>
    static bool IsForSale => App.Controllers.Store.IsAvailable;

    public void Init()
    {
        OrvaneMain.Instance.DataSave.PlayerId.OnUpdate += CheckPlayerStatus;
        App.Controllers.ClearProgress.OnClearedProgressData += UpdateProgressAfterUserChanged;
        App.Controllers.ClearProgress.OnClearedAllData += UpdateProgressAfterUserChanged;
    }

    /// <summary>A pot that is running keeps the settings that it began with.</summary>
    public void InitConfig(GoldenPotGameEventModel? configData)
    {
        goldenPotGameEventModel = configData ?? GoldenPotData.GoldenPotGameEventModel;
        if (GameEvent != null || !IsForSale) return;
        eventProgress = GoldenPotData.LoadProgress();
        if (eventProgress is { PlayerId.Length: > 0, HasStarted: true, HasEnded: false }) CreateGameEvent(goldenPotGameEventModel);
    }

    public void Update()
    {
        if (GameEvent == null && goldenPotGameEventModel is { } model && IsForSale && GoldenPotGameEvent.CanBegin(model)) StartEvent(model);
    }

    void StartEvent(GoldenPotGameEventModel model)
    {
        eventProgress = new() { HasStarted = true };
        CreateGameEvent(model);
        Save(eventProgress);
        GameEventStartedEvent?.Invoke();
    }

    void CreateGameEvent(GoldenPotGameEventModel model)
    {
        GameEvent = new(model, eventProgress);
        GameEvent.Init();
        GameEvent.ProgressOfGameEventHasUpdatedEvent += Save;
    }

    void Save(GoldenPotGameEventProgress progress)
    {
        progress.PlayerId = PlayerId;
        GoldenPotData.SaveProgress(progress);
    }

    /// <summary>A pot that was begun before the player had an id is that player's.</summary>
    void CheckPlayerStatus()
    {
        if (PlayerId.Length > 0 && eventProgress.PlayerId is { Length: > 0 } owner && owner != PlayerId) UpdateProgressAfterUserChanged();
    }

    void UpdateProgressAfterUserChanged()
    {
        if (GameEvent is not { } ended) return;
        ended.Reset();
        ended.Dispose();
        GameEvent = null;
        GameEventEndedEvent?.Invoke();
    }
}
