/*
 * Shows a planned notification with its id, its local time and its text. The button only calls the
 * action given to UpdateData, so the page does the showing and then builds its list anew.
 */
using System.Globalization;

/// <summary>A reminder, when it comes, and a button that shows it at once.</summary>
public sealed class ReminderItem : TableItem
{
    [Bind] readonly Label titleText = null!, infoText = null!;
    [Bind] readonly Button nowButton = null!;

    ScheduledNotification notification = null!;
    Action<ScheduledNotification> showNow = null!;

    public void UpdateData(ScheduledNotification data, Action<ScheduledNotification> onNow)
    {
        (notification, showNow) = (data, onNow);
        titleText.Text = string.Create(CultureInfo.InvariantCulture, $"{data.Id}: {data.Time.ToLocalTime():yyyy-MM-dd HH:mm:ss}");
        infoText.Text = data.Text;
    }

    /// <summary>
    /// The fields are read at the click, so one subscription serves whatever notification the row
    /// holds by then.
    /// </summary>
    protected override void OnCreated() => nowButton.Clicked += () => showNow(notification);
}
