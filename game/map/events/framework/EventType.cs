/// <summary>The events that the server can switch and tune. Each has a section of its name in the configuration.</summary>
public enum EventType
{
    None = 0,
    EventLevelUp = 1,
}
