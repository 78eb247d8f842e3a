/// <summary>Gives the chest event its configuration and its progress, and lets it follow the player.</summary>
public sealed class GameEventsManager
{
    const string SAVED_CONFIG_COPY_KEY = "Models.Config.SAVED_CONFIG_COPY_KEY";

    readonly Settings settings = Host.One<Settings>();

    public LevelUpGameEvent LevelUpEvent { get; } = new();

    public void Init()
    {
        LevelUpEvent.Initialize(ReadConfig(), OrvaneMain.Instance.PlayerId.Length > 0 ? ReadProgress() : null);
        App.Models.MapProgressManager.OnUpdate += LevelUpEvent.UpdateEventState;
    }

    /// <summary>Keeps the server's whole reply, so that the next start needs no server.</summary>
    public void OnConfigReceived(string configData)
    {
        settings.Set(SAVED_CONFIG_COPY_KEY, configData);
        LevelUpEvent.UpdateConfig(ReadConfig());
    }

    /// <summary>Another player begins the event anew; without a player it rests.</summary>
    public void OnChangePlayerId(string newId)
    {
        var progress = newId.Length > 0 ? ReadProgress() : null;
        progress?.ClearEvent();
        LevelUpEvent.UpdateProgress(progress);
    }

    static EventLevelUpProgress ReadProgress() => EventBaseProgress.ReadProgressFromFile<EventLevelUpProgress>();

    EventLevelUpConfig? ReadConfig() =>
        Json.ParseObject(settings.GetText(SAVED_CONFIG_COPY_KEY))?.GetDictByKey("params") is { } sections
            ? BaseEventConfig.CreateConfig<EventLevelUpConfig>(sections, EventType.EventLevelUp)
            : null;
}
