namespace Tests.Board;

public sealed class ScoreTests
{
    [Theory]
    [InlineData(14999, 0)]
    [InlineData(15000, 1)]
    [InlineData(26249, 1)]
    [InlineData(26250, 2)]
    [InlineData(37499, 2)]
    [InlineData(37500, 3)]
    public void Points_earn_stars(int points, int stars)
    {
        using var level = new BareLevel();
        var score = level.Level.Model.Score;
        score.Initialize(15000, 2.5f);
        score.AddScore(points, null);
        Assert.Equal(stars, score.StarsProgress);
        score.ForceToOneStar();
        Assert.Equal(Math.Max(points, 15000), score.Data.Value);
    }

    [Fact]
    public void Every_gain_says_what_it_was_for_until_the_next_level_begins()
    {
        using var level = new BareLevel();
        var score = level.Level.Model.Score;
        score.Match(3, null);
        score.HitElement(ElementType.SimpleBlocker, 7, ElementType.Null, null);
        score.HitElement(ElementType.SimpleBlocker, 7, ElementType.RowBomb, null);
        score.DestroyElement(ElementType.Simple, null);
        score.DropDownCollected(0, null);
        Assert.Equal(
            ["0 | Add 300. Match 3", "300 | Add 100. Match SimpleBlocker", "400 | Add 75. Hit SimpleBlocker", "475 | Add 1500. DropDown on step 0"],
            ScoreLog.Current.Messages.Select(message => message.ToString()));
        level.Level.EventBus.BeginPlay();
        Assert.Empty(ScoreLog.Current.Messages);
    }
}
