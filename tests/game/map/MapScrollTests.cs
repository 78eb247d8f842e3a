namespace Tests.Map;

public sealed class MapScrollTests
{
    const int Level = 200;

    /// <summary>The whole map at once would be too much, but the player never sees that there is less.</summary>
    [Fact]
    public void The_land_is_there_wherever_the_player_flings_the_map()
    {
        using var run = new MapRun();
        run.Visit(Level);
        var scroll = UIManager.ScreenManager.CurrentScreen!.Object.FindBelow<ScrollView>()!;
        var map = ((LevelMapScreen)UIManager.ScreenManager.CurrentScreen!).LevelsMap;
        var parts = map.Object.AllBelow<LevelMapPart>();
        var home = scroll.NormalizedPosition;
        foreach (var (speed, end) in ((float, float)[])[(9000, 0), (-9000, 1)])
            for (var patience = 3000; scroll.NormalizedPosition != end; patience--)
            {
                Assert.True(patience > 0);
                scroll.Velocity = speed;
                run.Test.Steps();
                Assert.All(parts.Where(IsSeen), static part => Assert.NotNull(part.GetLevel(part.startNum)));
                Assert.InRange(parts.Count(static part => part.IsLoaded), 1, 4);
            }
        Assert.Null(map.GetLevel(Level));

        scroll.NormalizedPosition = home;
        run.Test.Steps(5);
        Assert.Equal((true, true, false), (IsOpen(Level), IsOpen(Level + 1), IsOpen(Level + 2)));

        bool IsOpen(int level) => map.GetLevel(level)!.Object.FindBelow<NumberToImages>(inactive: true)!.Object.IsOn;

        bool IsSeen(LevelMapPart part)
        {
            var (view, area) = (scroll.Object.Lay(), part.Object.Lay());
            var (bottom, top) =
                (scroll.Object.ToLocal(part.Object.ToWorld(area.Min)).Y, scroll.Object.ToLocal(part.Object.ToWorld(area.Min + area.Size)).Y);
            return bottom < view.Min.Y + view.Size.Y && top > view.Min.Y;
        }
    }
}
