/// <summary>A notification that comes so long after the game was left; the text is a key of the text table.</summary>
public readonly record struct LocalNotificationData(Reminder reminder, TimeSpan delay, LocalizationFieldKey text);
