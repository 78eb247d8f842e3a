namespace Tests.Board;

public class FallPathTests
{
    /// <summary>Each path reads from the bottom up: stops, passable cells in brackets, and behind an arrow where new pieces come in.</summary>
    [Theory]
    [InlineData(".", "00>01")]
    [InlineData("./.", "00 01>02")]
    [InlineData("../..", "00 01>02 | 10 11>12")]
    [InlineData("o/o/.", "00(02,01)>03")]
    [InlineData("./#/.", "02>03 | 00")]
    [InlineData("./v/.", "02>03 | 00>01")]
    [InlineData("v/v/.", "00>01")]
    [InlineData("<<<", "00 10 20>30")]
    [InlineData(".../>.<", "10 00 01 11 20 21>22")]
    [InlineData("><", "10 00>-10")]
    public void Paths_follow_gravity_from_where_pieces_rest_to_where_they_come_in(string rows, string paths)
    {
        using var game = new TestHost();
        var navigation = NavigationExtensions.GetGridNavigation(BareBoard.Describe(rows.Split('/')));
        Assert.Equal(paths, string.Join(" | ", navigation.Components.Select(Describe)));
    }

    static string Describe(GridNavigationComponent path)
    {
        var stops = path.Points.Select((stop, i) => path.GetPassablePoints(i) is { Count: > 0 } passed
            ? $"{stop.X}{stop.Y}({string.Join(",", passed.Select(point => $"{point.X}{point.Y}"))})"
            : $"{stop.X}{stop.Y}");
        return string.Join(" ", stops) + (path.CanSpawn ? FormattableString.Invariant($">{path.SpawnPoint.X}{path.SpawnPoint.Y}") : "");
    }
}
