using Tests.Dialogs;

namespace Tests.Board;

public class BasketTests
{
    /// <summary>In this level half of the columns rise.</summary>
    [Fact]
    public void A_basket_at_a_columns_end_stands_outside_the_board_with_its_mouth_to_the_sweets()
    {
        using var level = new ShownLevel(68, maxDone: 67, lastUnlocked: 68);
        var grid = ShownLevel.Level.Grid;
        var baskets = grid.FindElements(ElementType.DropDownColumnBasket);
        Assert.NotEmpty(baskets);
        foreach (var basket in baskets)
        {
            var picture = basket.Renderer.Picture;
            var rises = picture.Position.Y > 0;
            Assert.False(grid.IsOnField(basket.Point + new Point(0, rises ? 1 : -1)));
            Assert.Equal(rises ? 180 : 0, picture.Rotation);
        }
    }
}
