namespace Core;

/// <summary>
/// Keeps the notifications that call the player back, and shows each when its time has come. This one serves a system that can't show any;
/// others provide their own.
/// </summary>
public class NotificationService
{
    readonly List<ScheduledNotification> scheduled = [];

    public static NotificationService Current => Host.One<NotificationService>();

    /// <summary>The system could show notifications, if the player allows it.</summary>
    public virtual bool IsSupported => false;

    public virtual bool IsAllowed => false;

    /// <summary>What waits for its time, the next one first.</summary>
    public IReadOnlyList<ScheduledNotification> Scheduled => scheduled;

    /// <summary>Replaces a notification with the same id.</summary>
    public void Schedule(int id, int seconds, string title, string text)
    {
        scheduled.RemoveAll(other => other.Id == id);
        var time = TimeUtils.UtcNow.AddSeconds(seconds);
        var place = scheduled.FindIndex(other => other.Time > time);
        scheduled.Insert(place < 0 ? scheduled.Count : place, new(id, time, title, text));
    }

    public void CancelAll() => scheduled.Clear();

    /// <summary>To be called now and then while the player is away.</summary>
    public void ShowDue()
    {
        while (scheduled is [var next, ..] && next.Time <= TimeUtils.UtcNow) ShowNow(next);
    }

    /// <summary>Doesn't wait for its time.</summary>
    public void ShowNow(ScheduledNotification notification)
    {
        scheduled.Remove(notification);
        Show(notification);
    }

    protected virtual void Show(ScheduledNotification notification) { }
}
