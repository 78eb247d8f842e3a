/// <summary>What the server tunes in an event.</summary>
public abstract class BaseEventConfig
{
    [Spare] public EventType EventType { get; private set; }
    public bool Enabled { get; private set; }
    [Spare] public GameEventCycleType CycleType { get; private set; }

    /// <summary>The event's configuration out of all sections; null when its section is missing or lacks something.</summary>
    public static T? CreateConfig<T>(Dictionary<string, object?> sections, EventType type) where T : BaseEventConfig, new() =>
        ParseConfigData.Record(sections, GetEventConfigName(type), static data =>
        {
            var config = new T();
            config.SetData(data);
            return config;
        });

    public static string GetEventConfigName(EventType type) => $"{type}Config";

    public virtual void SetData(Dictionary<string, object?> data)
    {
        Enabled = data.Get<bool>("enabled");
        EventType = Enum.TryParse<EventType>(data.Get<string>("eventType"), out var type) ? type : EventType.None;
        CycleType = Enum.TryParse<GameEventCycleType>(data.Get<string>("cycleType"), out var cycle) ? cycle : GameEventCycleType.Once;
    }
}
