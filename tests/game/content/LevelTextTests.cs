using ContentBuilder.Levels;

namespace Tests;

public class LevelTextTests
{
    const string Level = """
        The idea.
        target   70
        moves    21
        stars    10000 25000
        colours  red green pink blue
        goals    20 pink, all Jelly, 1 RowBomb+AreaBomb
        spawns   5 DropDown, 2 at once, each 12-24 sweets
        falls    left

        .  #  :  !
        J2 r* ?% S3
        E  e  V> D+J+K
        e  e  .+^ R
        """;

    [Fact]
    public void A_level_file_holds_the_whole_level()
    {
        using var test = new TestHost();
        var level = Read(Level);
        Assert.Equal((21, 30, 10000, 25000), (level.Goals.Moves, level.Difficulty, level.Score.GetTargetScore(1), level.Score.GetTargetScore(3)));
        Assert.Equal([true, true, false, true, false, true, false], level.Colors.EnabledColors);
        Assert.Equal(
            [(ElementType.Simple, 3, 20, false), (ElementType.Jelly, 0, 2, true), (ElementType.RowBomb, 0, 1, false)],
            level.Goals.Tasks.Select(task => (task.Element, (int)task.Color, task.Count, task.IsStatic)));
        Assert.Equal(ElementType.AreaBomb, level.Goals.Tasks[2].AdditionalElement);
        var spawn = level.SpawnTypes.GetConfigData(ElementType.DropDown)!;
        Assert.Equal((true, 5, 2, 12, 24), (spawn.IsActive, spawn.Total, spawn.MaxOnField, spawn.MinMoves, spawn.MaxMoves));
        Assert.Equal(GravityDirection.Left, level.GravityDirection);

        Assert.Equal([CellType.Normal, CellType.Impassable, CellType.Passable, CellType.Faucet], level.Grid.GetRow(0).Select(cell => cell.Type));
        Assert.Equal((ElementType.Simple, true), (Piece(0, 1).Element, Piece(0, 1).IsRandomColor));
        Assert.Equal(2, Piece(0, 1, Layer.Back).Hp);
        Assert.Equal((ElementType.AreaBomb, false, 0), (Piece(1, 1).Element, Piece(1, 1).IsRandomColor, (int)Piece(1, 1).Color));
        Assert.Equal((ElementType.SimpleBlocker, 3), (Piece(3, 1).Element, Piece(3, 1).Hp));
        Assert.Equal(ComplexElementType.ComplexElement_2x2, Piece(0, 2).ComplexElementType);
        Assert.Empty(level.Grid[1, 3].Layers);
        Assert.Equal(Directions.Right, Piece(2, 2).Direction);
        Assert.Equal([Layer.Match, Layer.Back, Layer.Blocker], level.Grid[3, 2].Layers.Keys);
        Assert.Equal(GravityDirection.Up, Piece(2, 3, Layer.Gravity).Gravity);
        Assert.Equal(4, Piece(3, 3).Probabilities.Count);

        LayerConfigData Piece(int x, int y, Layer layer = Layer.Match) => level.Grid[x, y].Layers[layer];
    }

    [Theory]
    [InlineData("goals    20 pink", "goals    20 plum", "plum")]
    [InlineData("moves    21", "moves    many", "many")]
    [InlineData("moves    21", "movse    21", "movse")]
    [InlineData("each 12-24 sweets", "often", "often")]
    [InlineData("r* ?%", "r*", "3 cells and not 4")]
    [InlineData("S3", "Q3", "Q3")]
    [InlineData("J2 r*", "J+J r*", "J+J")]
    [InlineData("e  e  .+^", "e  .  .+^", "gap")]
    [InlineData("E  e  V>", ".  e  V>", "no large piece")]
    public void A_slip_of_the_pen_is_named(string right, string wrong, string named) =>
        Assert.Contains(named, Assert.ThrowsAny<FormatException>(() => Read(Level.Replace(right, wrong))).Message);

    static LevelConfigData Read(string text)
    {
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllText(file, text);
            return LevelConfigText.Read(LevelText.Read(file).ToJsonString());
        }
        finally
        {
            File.Delete(file);
        }
    }
}
