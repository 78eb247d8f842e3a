namespace Tests.Board;

public class OutlineTests
{
    [Theory]
    [InlineData("#", "4 Outer")]
    [InlineData("##", "4 Outer, 2 Straight")]
    [InlineData("#./##", "5 Outer, 1 Inner, 2 Straight")]
    [InlineData("#./.#", "8 Outer")]
    [InlineData("###/#.#/###", "4 Outer, 4 Inner, 8 Straight")]
    public void The_line_around_the_board_closes(string rows, string tiles)
    {
        var cells = rows.Split('/');
        var drawn = from x in Enumerable.Range(0, cells[0].Length)
                    from y in Enumerable.Range(0, cells.Length)
                    where Belongs(new(x, y))
                    from tile in OutlineTile.Of(new(x, y), Belongs)
                    group tile by tile.Shape into shape
                    orderby shape.Key == OutlineShape.Straight, shape.Key
                    select $"{shape.Count()} {shape.Key}";
        Assert.Equal(tiles, string.Join(", ", drawn));

        bool Belongs(Point point) =>
            point.X >= 0 && point.Y >= 0 && point.Y < cells.Length && point.X < cells[0].Length && cells[point.Y][point.X] == '#';
    }
}
