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
            if (map.CanShowSmartDayliBonus()) days.Add(OrvaneMain.Instance.SmDaBoIndex);
        }
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 1, 1], days);
    }
}
