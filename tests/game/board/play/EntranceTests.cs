using Loc.Bot;

namespace Tests;

public class EntranceTests
{
    [Fact]
    public void Everything_that_can_be_seen_comes_back_when_the_board_pops_up()
    {
        var config = new LevelConfigData();
        config.SetSize(5, 5);
        config.Grid[1, 1].SetType(CellType.Faucet);
        config.Grid[3, 1].SetType(CellType.Passable);
        config.Goals.Tasks.Add(new() { Count = 50 });
        using var test = new TestHost();
        var level = LevelStart.Build(config)!;
        test.Until(() => level.State == LocState.Play && !level.Queue.IsQueueBusy());
        var seen = level.Grid.GetAllElements().Concat(level.View.DecorGrid.Elements).Where(element => element.Type != ElementType.Empty);
        Assert.All(seen, element => Assert.Equal(Vector2.One, element.Object.Scale));
    }
}
