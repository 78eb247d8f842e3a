namespace Tests;

/// <summary>Touches a small board. The sweet at (1, 1) makes a match when it goes up.</summary>
public sealed class TouchTests : IDisposable
{
    readonly PlayedBoard board = PlayedBoard.From("r g r b E e \n b r g p+K e e \n b g . D y= r");
    readonly Finger finger = new(Host.Current);

    Location Level => board.Level;
    Point? Selected => Level.View.SelectorView.SelectedElement?.Point;

    [Fact]
    public void A_piece_follows_the_finger_and_moves_on_in_the_step_in_which_that_is_a_swipe()
    {
        var piece = board[1, 1]!;
        Press(1, 1);
        MoveFrom(1, 1, 0, 31);
        Assert.Equal(new Point(1, 1), piece.Point);
        Assert.InRange(piece.Object.WorldPosition.Y - Center(1, 1).Y, 20, 32);
        MoveFrom(1, 1, 0, 33);
        Assert.Equal(new Point(1, 2), piece.Point);
        MoveFrom(1, 1, 0, 200);
        finger.Release();
        board.Settle();
        Assert.Equal(1, board.Progress.TurnsSpent.Value);
    }

    [Theory]
    [InlineData(0, 19, true, 0)]
    [InlineData(0, 25, false, 0)]
    [InlineData(30, 30, false, 1)]
    public void A_release_selects_when_it_is_near_and_a_slanting_drag_goes_up(float x, float y, bool selects, int turns)
    {
        Press(1, 1);
        MoveFrom(1, 1, x, y);
        finger.Release();
        Assert.Equal(selects ? new Point(1, 1) : null, Selected);
        board.Settle();
        Assert.Equal(turns, board.Progress.TurnsSpent.Value);
        for (var i = 0; i < 30; i++) Host.Current.Step();
        Assert.All(Level.Grid.GetAllElements(), element => Assert.Equal(Pose.None, element.Object.Pose));
    }

    [Fact]
    public void Two_taps_on_neighbours_swap_them_and_other_taps_select_anew()
    {
        Tap(0, 0);
        Tap(0, 0);
        Assert.Null(Selected);
        Tap(0, 0);
        Tap(3, 1);
        Tap(1, 1);
        Assert.Equal(new Point(1, 1), Selected);
        Tap(1, 2);
        Assert.Null(Selected);
        board.Settle();
        Assert.Equal(1, board.Progress.TurnsSpent.Value);
    }

    [Theory]
    [InlineData(2, 1, 1, 0, "toward a chain")]
    [InlineData(3, 1, 0, 1, "under a chain")]
    [InlineData(0, 0, -1, 0, "off the board")]
    [InlineData(1, 1, 0, 1, "elsewhere than a tutorial shows")]
    [InlineData(1, 1, 0, 1, "while the board moves")]
    [InlineData(1, 1, 0, 1, "in a pause")]
    public void A_piece_that_must_not_move_comes_back(int x, int y, int stepX, int stepY, string why)
    {
        var piece = board[x, y]!;
        if (why.StartsWith("elsewhere")) piece.Input!.movePoints = [new(2, 1)];
        if (why.StartsWith("while")) Level.Queue.Add(new PauseCommand(.5f), StepQueuePriority.Automatch);
        if (why.EndsWith("pause")) Level.Pause();
        Press(x, y);
        MoveFrom(x, y, 50 * stepX, 50 * stepY);
        finger.Release();
        Level.Resume();
        board.Settle();
        Host.Current.Step();
        Assert.Equal((new Point(x, y), 0), (piece.Point, board.Progress.TurnsSpent.Value));
    }

    [Theory]
    [InlineData(BoosterType.HummerBooster, 3, 0, false)]
    [InlineData(BoosterType.BombBooster, 3, 0, true)]
    [InlineData(BoosterType.ColorBooster, 3, 1, true)]
    [InlineData(BoosterType.HummerBooster, 2, 0, false)]
    [InlineData(BoosterType.HummerBooster, 4, 0, false)]
    [InlineData(BoosterType.BombBooster, 4, 0, true)]
    [InlineData(BoosterType.HummerBooster, 5, 1, true)]
    [InlineData(BoosterType.ColorBooster, 5, 1, false)]
    public void An_armed_booster_works_or_shows_where_it_can_not(BoosterType booster, int x, int y, bool works)
    {
        board.Test.Host.Provide<LevelFlow>(App.Controllers.Locations);
        Level.View.BackCellsGrid.Lay();
        Level.Model.SelectedBooster = booster;
        Level.StartUseBooster();
        Tap(x, y);
        Assert.Equal(works, Level.Queue.IsQueueBusy());
        var mark = Level.View.CellErrorView.Object;
        Assert.Equal(!works, mark.IsOn && mark.Position == new Point(x, y).ToVector());
        if (!works) return;
        board.Settle();
        Tap(5, 0);
        Assert.False(Level.Queue.IsQueueBusy(), "One selection spends one booster.");
    }

    [Fact]
    public void A_piece_that_shakes_its_head_as_a_booster_is_taken_up_stands_upright_when_that_is_put_back()
    {
        var piece = board[0, 0]!;
        Level.Model.SelectedBooster = BoosterType.HummerBooster;
        piece.Tweener.Refuse();
        board.Test.Seconds(.05f);
        Level.StartUseBooster();
        board.Test.Seconds(.4f);
        Assert.NotEqual(0, piece.Object.Rotation, .01f);
        Level.FinishUseBooster();
        board.Test.Seconds(.5f);
        Assert.Equal(0, piece.Object.Rotation, .01f);
    }

    public void Dispose() => board.Dispose();

    static Vector2 Center(int x, int y) => Location.Current!.View.ElementsPool.Container.ToWorld(new Point(x, y).ToVector());

    void Press(int x, int y) => MoveAnd(finger.Press, x, y, 0, 0);

    void MoveFrom(int x, int y, float wayX, float wayY) => MoveAnd(finger.Move, x, y, wayX, wayY);

    void Tap(int x, int y) => MoveAnd(finger.Tap, x, y, 0, 0);

    static void MoveAnd(Action<float, float> act, int x, int y, float wayX, float wayY) => act(Center(x, y).X + wayX, Center(x, y).Y + wayY);
}
