/// <summary>Where an event stands. It is stored at every change, in a file named after its class.</summary>
public abstract class EventBaseProgress
{
    const string EventProgressDirectory = "EventsProgress";

    static string ENCRYPTION_KEY => BuildConfig.Instance["files", "events"];

    /// <summary>The event goes on with its earlier steps only while this is true.</summary>
    public abstract bool IsEventRunning { get; }

    /// <summary>What was stored, or a new record, which is stored at once.</summary>
    public static T ReadProgressFromFile<T>() where T : EventBaseProgress, new()
    {
        if (EventFiles.Read<T>(EventProgressPath(typeof(T)), ENCRYPTION_KEY) is { } stored) return stored;
        var created = new T();
        created.SaveChanges();
        return created;
    }

    protected void SaveChanges() => EventFiles.Write<object>(EventProgressPath(GetType()), this, ENCRYPTION_KEY);

    static string EventProgressPath(Type type) => $"{EventProgressDirectory}/{type.Name}";
}
