namespace Tests.Foundation;

public class MathsTests
{
    [Fact]
    public void Whole_draws_reach_both_ends_at_half_weight()
    {
        using var test = new TestHost();
        var counts = new int[3];
        for (var i = 0; i < 40_000; i++) counts[RandomUtil.RandomInt(0, 2)]++;
        Assert.InRange(counts[0], 9_500, 10_500);
        Assert.InRange(counts[1], 19_500, 20_500);
    }

    [Fact]
    public void Weighted_picks_follow_their_weights()
    {
        using var test = new TestHost();
        Assert.Equal("a", RandomUtil.RandomItem(new Dictionary<string, int> { ["a"] = 0, ["b"] = 0 }));
        Assert.Null(RandomUtil.RandomItem(new Dictionary<string, int>()));
        var picks = Enumerable.Range(0, 10_000).Count(_ => RandomUtil.RandomItem(new Dictionary<string, int> { ["a"] = 10, ["b"] = 30 }) == "b");
        Assert.InRange(picks, 7_300, 7_700);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_tangent_touches_the_circle_at_a_right_angle(bool clockwise)
    {
        Vector2 point = new(-300, 20), center = new(100, 150);
        var touch = MathHelper.GetTangentStraightPoint(point, center, 90, clockwise);
        Assert.Equal(90, Vector2.Distance(touch, center), .05f);
        Assert.Equal(0, Vector2.Dot(Vector2.Normalize(touch - center), Vector2.Normalize(touch - point)), .001f);
        Assert.Equal(clockwise, !MathHelper.IsRightTurn(center - point, touch - point));
    }

    [Fact]
    public void A_curve_is_cut_into_equal_pieces()
    {
        var points = BezierUtils.GetBezierSide(default, new(400, 700), .5f).GetPointsList(40);
        var lengths = points.Zip(points.Skip(1), Vector2.Distance).ToList();
        Assert.All(lengths, length => Assert.Equal(lengths[0], length, .5f));
        Assert.Equal([new(), new()], new Bezier().GetPointsList(40));
    }

    [Fact]
    public void A_flight_takes_its_length_at_its_speed_and_reports_its_way()
    {
        using var test = new TestHost();
        var thing = new SceneObject("Thing") { Rotation = 30 };
        var shares = new List<float>();
        var arrived = false;
        thing.MoveByBezier(new(default, new(600, 0), new(200, 0), new(400, 0)), 1200, 150, runtimeAction: shares.Add,
            completeCallback: () => arrived = true);
        test.Seconds(.4f);
        Assert.False(arrived);
        test.Seconds(.15f);
        Assert.True(arrived);
        Assert.Equal([.25f, .5f, .75f, 1], shares);
        Assert.Equal((new(600, 0), 0), (thing.Position, thing.Rotation));
    }
}
