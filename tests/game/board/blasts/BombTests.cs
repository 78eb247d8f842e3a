namespace Tests;

/// <summary>Bricks stand fast and lose a point for each hit, so they show how far and how often a blast reaches.</summary>
public class BombTests
{
    [Theory]
    [InlineData("o-", """
        S9 S9 S9 S9 S9
        S9 S9 S9 S9 S9
        S8 S8 .  S8 S8
        S9 S9 S9 S9 S9
        S9 S9 S9 S9 S9
        """)]
    [InlineData("o|", """
        S9 S9 S8 S9 S9
        S9 S9 S8 S9 S9
        S9 S9 .  S9 S9
        S9 S9 S8 S9 S9
        S9 S9 S8 S9 S9
        """)]
    [InlineData("o*", """
        S9 S9 S9 S9 S9
        S9 S7 S7 S7 S9
        S9 S7 .  S7 S9
        S9 S7 S7 S7 S9
        S9 S9 S9 S9 S9
        """)]
    [InlineData("o%", """
        S9 S9 S8 S9 S9
        S9 S9 S8 S9 S9
        S9 S9 .  S9 S9
        S9 S9 S9 S9 S9
        S9 S9 S9 S9 S9
        """)]
    public void A_bomb_that_is_hit_goes_off(string bomb, string expected)
    {
        using var board = PlayedBoard.From(Among(bomb, "S9"));
        board.Hit(2, 2).ShouldShow(expected);
    }

    [Theory]
    [InlineData("o-", "r-", """
        S9 S9 S9 S8 S9
        S9 S9 S9 S8 S9
        S8 S8 .  .  S8
        S9 S9 S9 S8 S9
        S9 S9 S9 S8 S9
        """)]
    [InlineData("o-", "r*", """
        S9 S9 S9 S9 S9
        S8 S8 S8 S8 S8
        S8 S8 .  .  S8
        S8 S8 S8 S8 S8
        S9 S9 S9 S9 S9
        """)]
    [InlineData("o*", "r|", """
        S9 S9 S8 S8 S8
        S9 S9 S8 S8 S8
        S9 S9 .  .  S8
        S9 S9 S8 S8 S8
        S9 S9 S8 S8 S8
        """)]
    [InlineData("o*", "r*", """
        S9 S7 S7 S7 S7
        S9 S7 S7 S7 S7
        S9 S7 .  .  S7
        S9 S7 S7 S7 S7
        S9 S7 S7 S7 S7
        """)]
    [InlineData("@", "@", """
        S8 S8 S8 S8 S8
        S8 S8 S8 S8 S8
        S8 S8 .  .  S8
        S8 S8 S8 S8 S8
        S8 S8 S8 S8 S8
        """)]
    public void Two_bombs_that_are_swapped_react(string moved, string waiting, string expected)
    {
        using var board = PlayedBoard.From(Among(moved, waiting));
        board.Swipe((2, 2), (3, 2)).ShouldShow(expected);
    }

    [Theory]
    [InlineData("o^", "S9", 1)]
    [InlineData("o^", "r^", 3)]
    public void Flying_parts_find_targets_of_their_own(string moved, string waiting, int parts)
    {
        using var board = PlayedBoard.From(Among(moved, waiting));
        if (waiting == "S9") board.Hit(2, 2);
        else board.Swipe((2, 2), (3, 2));
        Assert.Equal(parts, board.ToString().Split("S8").Length - 1);
        Assert.DoesNotContain("S7", board.ToString());
    }

    [Fact]
    public void Flying_parts_share_out_the_cells_of_a_treasure()
    {
        using var board = PlayedBoard.From("""
            r+J+I g+J+i
            b+J+i y+J+i
            """);
        var targets =
            Enumerable.Range(0, 4).Select(_ => FlyExplossionExtentions.FindFlyTarget(board.Level.Grid, board.Level.Model.Goals)!.Value).ToList();
        Assert.Equal(4, targets.Distinct().Count());
        Assert.All(targets, cell => Assert.Equal(Layer.Back, cell.Layer));
    }

    [Fact]
    public void Only_one_flying_part_goes_to_what_a_jar_could_slide_past()
    {
        using var board = PlayedBoard.From("D S \n # S", static level => level.Goals.Tasks = [new() { Element = ElementType.DropDown, Count = 1 }]);
        Assert.Equal(new Point(1, 0), FlyExplossionExtentions.FindFlyTarget(board.Level.Grid, board.Level.Model.Goals));
        Assert.Equal(new Point(1, 1), FlyExplossionExtentions.FindFlyTarget(board.Level.Grid, board.Level.Model.Goals));
    }

    [Fact]
    public void A_colour_bomb_takes_the_colour_that_it_is_swapped_with_or_the_most_frequent()
    {
        const string Sweets = """
            S9 b  S9 b
            g  @  S9 g
            S9 b  S9 S9
            """;
        using var swapped = PlayedBoard.From(Sweets);
        swapped.Swipe((0, 1), (1, 1)).ShouldShow("""
            S9 .  S9 .
            .  b  S8 b
            S9 b  S9 S8
            """);
        using var hit = PlayedBoard.From(Sweets);
        hit.Hit(1, 1).ShouldShow("""
            S8 .  S8 .
            .  .  S8 g
            S8 g  S8 S9
            """);
    }

    [Fact]
    public void A_colour_bomb_turns_sweets_into_the_bombs_that_it_is_swapped_with()
    {
        using var board = PlayedBoard.From("""
            r  S9 S9 S9
            S9 S9 @  r*
            S9 S9 S9 S9
            S9 S9 S9 S9
            """);
        board.Swipe((2, 2), (3, 2)).ShouldShow("""
            .  S7 S9 S9
            S7 S7 .  .
            S9 S9 S9 S9
            S9 S9 S9 S9
            """);
    }

    [Fact]
    public void No_bomb_is_born_where_something_has_saved_the_sweet()
    {
        using var board =
            PlayedBoard.From("r @ r*", static level => level.Grid[0, 3].Layers[Layer.Fore] = new() { Element = ElementType.SimpleBlocker });
        board.Swipe((1, 0), (2, 0)).ShouldShow("r . .");
    }

    static string Among(string first, string second) => $"""
        S9 S9 S9 S9 S9
        S9 S9 S9 S9 S9
        S9 S9 {first} {second} S9
        S9 S9 S9 S9 S9
        S9 S9 S9 S9 S9
        """;
}
