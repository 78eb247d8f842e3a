namespace Tests.Board;

public class PipeTests
{
    [Theory]
    [InlineData(-1, 0, 1, 0, PipeSpriteType.STRAIGHT_HORIZONTAL)]
    [InlineData(0, 1, 0, -1, PipeSpriteType.STRAIGHT_VERTICAL)]
    [InlineData(1, 0, 0, -1, PipeSpriteType.LEFT_TOP)]
    [InlineData(-1, 0, 0, 1, PipeSpriteType.RIGHT_BOTTOM)]
    [InlineData(0, 2, 0, -1, PipeSpriteType.STRAIGHT_VERTICAL)]
    public void A_pipe_joins_the_cells_before_and_behind_it(int x1, int y1, int x2, int y2, PipeSpriteType shape)
    {
        using var board = new BareBoard(".....", ".....", ".....", ".....", ".....");
        var pipe = (Pipe)board.Put(ElementType.Pipe, 2, 2, Layer.Fore);
        pipe.Refresh(pipe.Point + new Point(x1, y1), pipe.Point + new Point(x2, y2));
        Assert.Equal(shape, pipe.GetPipeType());
    }
}
