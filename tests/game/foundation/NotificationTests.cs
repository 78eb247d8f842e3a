using Tests.Shell;

namespace Tests.Foundation;

public class NotificationTests
{
    sealed class Phone : NotificationService
    {
        public SortedDictionary<int, int> Hours { get; } = [];
        public override bool IsSupported => true;
        public override bool IsAllowed => true;

        public override void Schedule(int id, int seconds, string title, string text) => Hours[id] = seconds / 3600;

        public override void CancelAll() => Hours.Clear();
    }

    [Fact]
    public void Reminders_fit_the_state_in_which_the_game_was_left()
    {
        using var run = new GameRun();
        var phone = new Phone();
        run.Test.Host.Provide<NotificationService>(phone);
        _ = NotificationCenter.Instance;
        run.Test.Host.Pause(true);
        Assert.Equal([1, 2, 3, 4, 5, 6, 11, 15], phone.Hours.Keys);

        App.Models.User.Coins.AddDiamonds(500);
        App.SaveData.MaxDoneLevel.Value = 20;
        App.SaveData.LastPurchaseDate.Value = TimeUtils.Now.AddHours(-30.5);
        for (var i = 0; i < 3; i++) App.SaveData.IncrementLoseCount(21);
        run.Test.Host.Pause(true);
        Assert.Equal([1, 2, 3, 4, 5, 6, 10, 12, 13, 14, 15], phone.Hours.Keys);
        Assert.Equal((48, 30), (phone.Hours[1], phone.Hours[13]));
    }

    [Fact]
    public void A_key_on_the_map_calls_the_player_back_an_hour_before_it_is_lost()
    {
        using var run = new GameRun();
        var now = new DateTime(2024, 5, 6, 12, 0, 0, DateTimeKind.Utc);
        run.Test.Host.Clock.UtcNow = () => now;
        var phone = new Phone();
        run.Test.Host.Provide<NotificationService>(phone);
        run.AcceptPrivacyPolicy();
        var levelUp = App.GameEventsManager.LevelUpEvent;
        App.Models.MapProgressManager.MaxDoneLevel = 9;
        levelUp.AppearChest();
        App.Models.MapProgressManager.MaxDoneLevel = levelUp.Progress!.ChestPositionLevel - 1;
        levelUp.AppearKey();
        run.Test.Host.Pause(true);
        Assert.Equal(levelUp.KeyFoundDuration - 1, phone.Hours[21]);

        now = now.AddHours(levelUp.KeyFoundDuration + 1);
        levelUp.HideKey();
        run.Test.Host.Pause(true);
        Assert.Equal((false, levelUp.Config!.KeyRestore), (phone.Hours.ContainsKey(21), phone.Hours[22]));
    }
}
