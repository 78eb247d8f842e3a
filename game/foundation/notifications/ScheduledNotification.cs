namespace Core;

/// <summary>A notification that waits for its time, which is UTC.</summary>
public sealed record ScheduledNotification(int Id, DateTime Time, string Title, string Text);
