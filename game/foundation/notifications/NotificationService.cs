namespace Core;

/// <summary>The system's notifications, which come while the game is closed. This one serves a system that has none; others provide their own.</summary>
public class NotificationService
{
    public static NotificationService Current => Host.One<NotificationService>();

    /// <summary>The system could show notifications, if the player allows it.</summary>
    public virtual bool IsSupported => false;

    public virtual bool IsAllowed => false;

    /// <summary>Replaces a notification with the same id.</summary>
    public virtual void Schedule(int id, int seconds, string title, string text) { }

    public virtual void CancelAll() { }
}
