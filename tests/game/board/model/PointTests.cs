namespace Tests.Board;

public sealed class PointTests
{
    [Fact]
    public void Points_are_the_same_cell_on_every_layer()
    {
        Assert.True(new Point(2, 3, Layer.Back) == new Point(2, 3, Layer.Fore));
        Assert.Single(new HashSet<Point> { new(2, 3, Layer.Back), new(2, 3, Layer.Fore) });
        Assert.Equal(Layer.Match, (new Point(1, 1, Layer.Back) + new Point(0, 1, Layer.Blocker)).Layer);
    }

    [Theory]
    [InlineData(3, -3, 0, -1)]
    [InlineData(.2f, .1f, 1, 0)]
    [InlineData(-5, 2, -1, 0)]
    [InlineData(0, 0, 0, 0)]
    public void A_drag_becomes_one_of_the_four_steps(float x, float y, int stepX, int stepY) =>
        Assert.Equal(new Point(stepX, stepY), Point.FromVectorToDirrection(new(x, y)));

    [Fact]
    public void A_place_on_the_board_belongs_to_the_nearest_cell()
    {
        Assert.Equal(new Point(2, 0), Point.FromVector(new(240, 80)));
        Assert.Equal(new Point(-1, 7), Point.FromVector(new Point(-1, 7).ToVector() + new Vector2(70, -70)));
    }

    [Fact]
    public void Diagonals_lie_to_the_left_and_the_right_of_the_way_ahead()
    {
        foreach (var ahead in DirectionsConfig.Directions)
        {
            var right = DirectionsConfig.GetDirection(DirectionsConfig.GetNext(DirectionsConfig.DirectionFromPoint(ahead)));
            Assert.Equal(ahead + right, ahead.RightDiagonal);
            Assert.Equal(ahead - right, ahead.LeftDiagonal);
        }
    }
}
