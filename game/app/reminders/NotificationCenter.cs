using static Core.LocalizationFieldKey;

/// <summary>Brings the player back: each time the game is left, the reminders that fit the player's state are scheduled anew.</summary>
public sealed class NotificationCenter : MonoSingleton<NotificationCenter>
{
    const int DialogLimit = 2, DialogFromLevel = 5, DaysBetweenDialogs = 5;
    const int ManyDiamonds = 2000, ManyBoosters = 5, ManyLosses = 3, FirstLevels = 20;
    static readonly TimeSpan SoonAfter = TimeSpan.FromMinutes(10);
    static readonly TimeSpan RecentPurchase = TimeSpan.FromDays(7);

    static readonly LocalNotificationData[] returnReminders =
    [
        new(Reminder.AfterTwoDays, TimeSpan.FromDays(2), notify_days1),
        new(Reminder.AfterThreeDays, TimeSpan.FromDays(3), notify_days2),
        new(Reminder.AfterFiveDays, TimeSpan.FromDays(5), notify_days3),
        new(Reminder.AfterTenDays, TimeSpan.FromDays(10), notify_days4),
        new(Reminder.AfterTwentyDays, TimeSpan.FromDays(20), notify_days5),
        new(Reminder.AfterThirtyDays, TimeSpan.FromDays(30), notify_days6),
    ];

    /// <summary>What the events have to call the player back for.</summary>
    public Func<IEnumerable<LocalNotificationData>> Events { get; set; } = static () => [];

    /// <summary>The player has looked at what the shop sells, and left without it.</summary>
    public bool CoinsSeenButNotPurchased { get; set; }

    /// <summary>The player has looked at what is on sale, and left without it.</summary>
    public bool AwesomeDealSeenButNotPurchased { get; set; }

    /// <summary>The player has looked at a booster that is for sale, and left without it.</summary>
    public bool BoostersSeenButNotPurchased { get; set; }

    /// <summary>The game should ask whether it may send notifications.</summary>
    public static bool ShowNotificationDialog =>
        NotificationService.Current is { IsSupported: true, IsAllowed: false }
        && !App.SaveData.NotificationDialogDisabled.Value
        && App.SaveData.NotificationDialogShowCount.Value < DialogLimit;

    /// <summary>Says whether the player should be asked now, and counts it as done.</summary>
    public static bool TakeTurnToAsk()
    {
        var save = App.SaveData;
        if (!ShowNotificationDialog || save.MaxDoneLevel.Value < DialogFromLevel) return false;
        save.NotificationLastShowDate.Limit(TimeUtils.Now);
        if (TimeUtils.Now - save.NotificationLastShowDate.Value < TimeSpan.FromDays(DaysBetweenDialogs)) return false;
        save.NotificationLastShowDate.Value = TimeUtils.Now;
        save.NotificationDialogDisabled.Value = ++save.NotificationDialogShowCount.Value >= DialogLimit;
        return true;
    }

    /// <summary>The player is called back also when the game never gets to say goodbye.</summary>
    public void LaunchInitialization() => ScheduleNotifications(returnReminders);

    protected override void OnPause(bool paused)
    {
        if (!paused) return;
        ScheduleNotifications(returnReminders.Concat(Due()).Concat(Events()));
        CoinsSeenButNotPurchased = BoostersSeenButNotPurchased = AwesomeDealSeenButNotPurchased = false;
    }

    static void ScheduleNotifications(IEnumerable<LocalNotificationData> notifications)
    {
        if (!NotificationService.Current.IsAllowed) return;
        NotificationService.Current.CancelAll();
        foreach (var notification in notifications) OneTime(notification);
    }

    static void OneTime(LocalNotificationData data)
    {
        var seconds = (int)data.delay.TotalSeconds;
        if (seconds > 0) NotificationService.Current.Schedule((int)data.reminder, seconds, AppConfig.GameName, data.text.Translate());
        else Log.Info($"Can't scedule notification {(int)data.reminder}. Delay is less then 1.".LogFormat(nameof(NotificationCenter)));
    }

    IEnumerable<LocalNotificationData> Due()
    {
        var (user, save) = (App.Models.User, App.SaveData);
        var level = save.MaxDoneLevel.Value;
        if (user.Coins.TotalCount >= ManyDiamonds) yield return new(Reminder.ManyDiamonds, TimeSpan.FromDays(7), notify_have_diamonds);
        if (user.Boosters.Sum(static booster => booster.Count.Value) >= ManyBoosters)
            yield return new(Reminder.ManyBoosters, TimeSpan.FromDays(8), notify_have_boosters);
        if (!user.IsPaidUser && level >= AppConfig.SmartDailyBonusFromLevel)
            yield return new(Reminder.DailyBonus, TimeSpan.FromHours(24), notify_sdb);
        if (save.GetLosesCount(level + 1) >= ManyLosses) yield return new(Reminder.ManyLosses, TimeSpan.FromHours(4), notify_lose);
        if (level < FirstLevels) yield return new(Reminder.FirstLevels, TimeSpan.FromHours(24), notify_not_finished);
        var sincePurchase = TimeUtils.Now - save.LastPurchaseDate.Value;
        if (sincePurchase > TimeSpan.Zero && sincePurchase <= RecentPurchase) yield return new(Reminder.LastPurchase, sincePurchase, notify_purchase);
        if (BoostersSeenButNotPurchased)
            yield return user.IsPaidUser
                ? new(Reminder.BoostersForPayer, SoonAfter, notify_shop_boosters_paid)
                : new(Reminder.Boosters, SoonAfter, notify_shop_boosters);
        if (AwesomeDealSeenButNotPurchased && user.IsPaidUser) yield return new(Reminder.AwesomeDeal, SoonAfter, notify_awesome_deal);
        if (CoinsSeenButNotPurchased)
            yield return user.IsPaidUser
                ? new(Reminder.DiamondsForPayer, SoonAfter, notify_shop_diamonds_paid)
                : new(Reminder.Diamonds, SoonAfter, notify_shop_diamonds);
    }
}
