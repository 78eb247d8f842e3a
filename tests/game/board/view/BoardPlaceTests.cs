namespace Tests.Board;

public class BoardPlaceTests
{
    /// <summary>The board jumps when a booster is taken up, and shakes under a blast.</summary>
    [Fact]
    public void A_window_that_changes_its_size_while_the_board_jumps_leaves_the_board_in_place()
    {
        using var board = new BareBoard("...", "...");
        var (host, place) = (board.Game.Host, board.Loc.View.GridPositioner.Object);
        host.Screen.Resize(600, 900);
        board.Game.Steps(2);
        var (position, scale) = (place.Position, place.Scale);
        host.Screen.Resize(900, 900);
        board.Game.Steps(2);
        Assert.NotEqual(position, place.Position);
        board.Loc.StartUseBooster();
        board.Loc.View.GridShaker.Shake();
        board.Game.Steps(8);
        host.Screen.Resize(600, 900);
        board.Game.Seconds(1);
        Assert.Equal((position, scale), (place.Position, place.Scale));
    }
}
