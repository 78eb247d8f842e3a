using Loc.Bot;

namespace Tests;

public class BuildTests
{
    [Fact]
    public void A_new_board_has_no_match_and_only_the_levels_colours()
    {
        for (var seed = 0; seed < 30; seed++)
        {
            using var board = PlayedBoard.Random(8, 8, seed);
            Assert.Empty(board.Level.Core.FindMatchesList(false));
            Assert.All(board.Level.Grid.GetAllElements(), element => Assert.InRange(element.Colorizer!.Color, 0, 5));
        }
    }

    /// <summary>One column ends in a hole: its basket stands above that.</summary>
    [Theory]
    [InlineData("D r b \n r b r \n b # r", "D   r   b \n r   b+N r \n b+N #   r+N")]
    [InlineData("D r b \n r b r \n b r F", "D   r   b \n r   b   r \n b   r   F")]
    public void Treasures_without_a_basket_get_one_at_the_end_of_each_column(string drawing, string built)
    {
        using var board = PlayedBoard.From(drawing);
        board.ShouldShow(built);
    }

    [Fact]
    public void A_large_piece_covers_its_cells_and_leaves_them_together()
    {
        using var board = PlayedBoard.From("""
            E8 e S
            e  e S
            """);
        Assert.Equal(8, board[0, 1]!.Armor!.Hp);
        for (var i = 0; i < 8; i++) board.Hit(1, 0);
        board.ShouldShow("""
            . . S
            . . S
            """);
    }

    [Fact]
    public void A_large_piece_leaves_holes_what_they_are()
    {
        using var board = PlayedBoard.From("r g \n # b", static level => level.Grid[0, 3].Layers[Layer.Fore] =
            new() { Element = ElementType.ElementsBasketBlocker, ComplexElementType = ComplexElementType.ComplexElement_2x2 });
        Assert.True(board.Level.Grid.IsEmpty(new(0, 0)));
    }

    [Fact]
    public void What_can_not_be_placed_is_left_out_and_the_level_goes_on()
    {
        using var board =
            PlayedBoard.From("r g \n b r", level => level.Grid[0, 3].Layers[Layer.Match] = new() { Element = ElementType.HummerBooster });
        board.ShouldShow(". g \n b r");
    }

    /// <summary>Nothing falls there, and no winged sweet finds it.</summary>
    [Theory]
    [InlineData(Layer.Match, ElementType.Lighter)]
    [InlineData(Layer.SecondBack, ElementType.BackCollectable)]
    public void A_level_whose_only_goal_lies_beside_all_paths_gets_another(Layer layer, ElementType type)
    {
        using var test = new TestHost();
        var config = LevelConfigText.GetDefaultLevel();
        config.Goals.Tasks.Clear();
        config.Grid[3, 0].Type = CellType.Faucet;
        config.Grid[3, 0].Layers[layer] = new() { Element = type };
        var level = LevelStart.Build(LevelConfigText.Read(LevelConfigText.Write(config)))!;
        Assert.True(Assert.IsType<RemoveSimpleGoal>(Assert.Single(level.Model.Goals.Goals)).Total > 0);
    }

    [Fact]
    public void A_level_that_breaks_while_it_is_built_leaves_none()
    {
        using var test = new TestHost();
        var config = new LevelConfigData();
        config.SetSize(3, 3);
        config.Grid.Cells.RemoveAt(5);
        Assert.Null(LevelStart.Build(config));
        Assert.Null(Location.Current);
        Assert.Contains(test.Log, entry => entry.Kind == LogKind.Error && entry.Text.StartsWith("Level 0 can't be built"));
    }
}
