namespace Tests.Shell;

public class DailyBonusTests
{
    [Fact]
    public void The_bonus_comes_once_a_day_and_grows_for_a_week()
    {
        using var run = new GameRun();
        var now = new DateTime(2024, 2, 27, 12, 0, 0, DateTimeKind.Utc);
        run.Test.Host.Clock.UtcNow = () => now;
        var map = App.Models.Map;
        App.SaveData.MaxDoneLevel.Value = 7;
        Assert.False(map.CanShowSmartDayliBonus());

        OrvaneMain.Instance.DataSave.AllSessionCount.Value = 2;
        var days = new List<int>();
        foreach (var hours in (int[])[0, 24, 1, 23, 24, 24, 24, 24, 24, 48])
        {
            now = now.AddHours(hours);
            if (!map.CanShowSmartDayliBonus()) continue;
            days.Add(map.NextBonusDay);
            map.TakeSmartDailyBonus(map.NextBonusDay, TimeUtils.Now, static () => { });
        }
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 1, 1], days);
    }

    [Fact]
    public void Who_flies_west_after_midnight_goes_on_with_his_week()
    {
        using var run = new GameRun();
        var now = new DateTime(2024, 2, 27, 0, 30, 0, DateTimeKind.Local);
        run.Test.Host.Clock.UtcNow = () => now.ToUniversalTime();
        App.SaveData.MaxDoneLevel.Value = 7;
        OrvaneMain.Instance.DataSave.AllSessionCount.Value = 2;
        App.Models.Map.TakeSmartDailyBonus(5, now, static () => { });
        var days = new List<int>();
        foreach (var hours in (int[])[-9, 20, 24])
        {
            now = now.AddHours(hours);
            if (App.Models.Map.CanShowSmartDayliBonus()) days.Add(App.Models.Map.NextBonusDay);
        }
        Assert.Equal([6], days);
    }

    [Fact]
    public void After_a_day_with_a_wrong_clock_the_bonus_comes_again()
    {
        using var run = new GameRun();
        var now = new DateTime(2024, 2, 27, 12, 0, 0, DateTimeKind.Utc);
        run.Test.Host.Clock.UtcNow = () => now;
        App.SaveData.MaxDoneLevel.Value = 7;
        (OrvaneMain.Instance.DataSave.AllSessionCount.Value, OrvaneMain.Instance.DataSave.SmartDailyBonusDate) = (2, now.AddYears(3));
        Assert.False(App.Models.Map.CanShowSmartDayliBonus());
        now = now.AddDays(1);
        Assert.True(App.Models.Map.CanShowSmartDayliBonus());
    }
}
