namespace Tests.Board;

public class FallTests
{
    [Fact]
    public void A_new_piece_falls_in_from_above_the_board_enters_once_and_comes_to_rest_on_its_cell()
    {
        using var board = new BareBoard(".", ".", ".");
        var piece = board.Put(ElementType.Simple, 0, 0);
        var way = new MoveWay();
        for (var i = 0; i < 4; i++) way.Add(new Point(0, 3 - i), 10 + i * 20);
        var (reached, entered) = (new List<int>(), 0);
        piece.Tweener.OnIntermidietePositionChange += element => reached.Add(element.Tweener.IntermidiatePosition.Y);
        piece.Tweener.OnEnterOnField += _ => entered++;
        piece.Tweener.WasSpawned = true;

        piece.Tweener.AddWay(way);
        Assert.Equal(3 * 160, piece.Object.Position.Y);
        var seconds = 70 * GridTimeTable.TickSeconds;
        board.Game.Seconds(seconds - .05f);
        Assert.True(piece.Tweener.IsAnimatingWay);
        board.Game.Seconds(.1f);
        Assert.False(piece.Tweener.IsAnimatingWay);
        Assert.Equal([3, 2, 1, 0], reached);
        Assert.Equal(1, entered);
        board.Game.Seconds(1);
        Assert.Equal((Vector2.Zero, Vector2.One, Vector2.Zero), (piece.Object.Position, piece.Object.Scale, piece.Object.Tilt));
        Assert.Equal(SortingHelper.GetSortingOrder(Layer.Match, 0), piece.Renderer.SortingOrder);
    }

    [Fact]
    public void Ways_are_played_one_after_the_other_and_removal_ends_them_all()
    {
        using var board = new BareBoard(".", ".", ".");
        var piece = board.Put(ElementType.Simple, 0, 0);
        var (first, second) = (new MoveWay(), new MoveWay());
        first.Add(new Point(0, 2), 0);
        first.Add(new Point(0, 1), 20);
        second.Add(new Point(0, 1), 20);
        second.Add(new Point(0, 0), 40);
        piece.Tweener.AddWay(first);
        piece.Tweener.AddWay(second);
        board.Game.Until(() => piece.Tweener.IntermidiatePosition.Y == 1, 1);
        Assert.True(piece.Tweener.IsAnimatingWay);
        piece.Armor!.Hit(ElementType.Simple, HitType.Dirrect);
        board.Game.Seconds(1);
        Assert.False(piece.Tweener.IsAnimatingWay);
        Assert.Empty(board.Loc.View.MovingElements);
        Assert.Equal(Vector2.Zero, piece.Object.Position);
    }

    /// <summary>A hand may take a piece that a swap beside it has just pushed, that wobbles for a hint, or that is still on its way.</summary>
    [Theory]
    [InlineData("pushed")]
    [InlineData("hinted")]
    [InlineData("falling")]
    [InlineData("landing")]
    public void A_piece_that_is_moved_meanwhile_comes_to_rest_on_its_cell(string before)
    {
        using var board = new BareBoard("..", "..", "..");
        var piece = board.Put(ElementType.Simple, 0, 0);
        if (before == "hinted") piece.Tweener.AnimateHint(new(0, 1), main: true);
        if (before is "falling" or "landing") piece.Tweener.AddWay(Fall(2, 1, 0));
        if (before == "landing") board.Game.Until(() => !piece.Tweener.IsAnimatingWay, 1);
        if (before is "pushed" or "landing") piece.Tweener.JumpInDirection(new(-1, 0), 1);
        board.Game.Seconds(.1f);
        board.Grid.Exchange(new(0, 0), new(1, 0));
        piece.Tweener.ApplyPosition(SwipeCommand.MoveTime, Ease.InOutCubic);
        board.Game.Seconds(1.5f);
        Assert.Empty(board.Loc.View.MovingElements);
        Assert.Equal((new Point(1, 0).ToVector(), Vector2.One), (piece.Object.Position, piece.Object.Scale));
    }

    [Fact]
    public void A_piece_that_is_pushed_as_it_lands_lies_no_longer_over_the_others()
    {
        using var board = new BareBoard(".", ".", ".");
        var piece = board.Put(ElementType.Simple, 0, 0);
        piece.Tweener.AddWay(Fall(2, 1, 0));
        board.Game.Until(() => !piece.Tweener.IsAnimatingWay, 1);
        piece.Tweener.JumpInDirection(new(1, 0), 2);
        board.Game.Seconds(1);
        Assert.Equal(SortingHelper.GetSortingOrder(Layer.Match, 0), piece.Renderer.SortingOrder);
    }

    static MoveWay Fall(params int[] rows)
    {
        var way = new MoveWay();
        for (var i = 0; i < rows.Length; i++) way.Add(new Point(0, rows[i]), 20 * i);
        return way;
    }
}
