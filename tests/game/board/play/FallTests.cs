namespace Tests;

public class FallTests
{
    [Fact]
    public void Pieces_fall_down_and_aside()
    {
        using var board = PlayedBoard.From("""
            r g b
            . S .
            . . .
            """);
        board.Run(new GravityCommand()).ShouldShow("""
            . . .
            . S .
            r g b
            """);
    }
}
