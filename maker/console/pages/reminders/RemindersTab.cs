/// <summary>The page with the reminders that wait for their time. What falls due is only shown while the game is minimised.</summary>
public sealed class RemindersTab : BaseCreatorTab
{
    [Bind] readonly SceneObject nothing = null!;
    [Bind] readonly Button askButton = null!;

    protected override void OnCreated() => askButton.Clicked += static () =>
    {
        DebugTools.DebugUI.Hide();
        UIManager.OpenDialog<NotificationDialog>();
    };

    protected override void Generate()
    {
        var scheduled = NotificationService.Current.Scheduled;
        foreach (var notification in scheduled) GenerateItem<ReminderItem>().UpdateData(notification, ShowNow);
        nothing.IsOn = scheduled.Count == 0;
        UpdateItemsColor();
    }

    void ShowNow(ScheduledNotification notification)
    {
        NotificationService.Current.ShowNow(notification);
        ClearItems();
        Generate();
    }
}
