using Orvane;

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
