using Core;

namespace Desktop;

/// <summary>
/// A desktop game has no place for reminders but its own window: it asks for attention and carries the text as its title until the player
/// returns. No permission is needed for that.
/// </summary>
sealed class Reminders : NotificationService
{
    /// <summary>The game gets ready while the window is still being opened.</summary>
    public Window? Window { get; set; }

    public override bool IsSupported => true;
    public override bool IsAllowed => true;

    protected override void Show(ScheduledNotification notification) => Window?.Call(notification.Text);
}
