namespace Tests.Interface;

public sealed class ScoreLoggerTests
{
    /// <summary>The newest lines come first, and each page shows them from old to new.</summary>
    [Fact]
    public void Lines_are_shown_page_by_page()
    {
        using var test = new TestHost();
        Host.One<ViewTemplates>();
        var logger = test.Host.Templates.Create("Prefabs/UI/Components/ScoreLogger").Get<ScoreLogger>()!;
        for (var i = 1; i <= 25; i++) ScoreLog.Current.AddMessage(new(i, 0, ""));
        ScoreLogger.SetVisibility(true);
        Assert.Equal("16-25, older", Page());
        logger.PrevClicked();
        Assert.Equal("6-15, older, newer", Page());
        logger.PrevClicked();
        Assert.Equal("1-5, newer", Page());
        ScoreLogger.Clear();
        Assert.Empty(ScoreLog.Current.Messages);

        string Page()
        {
            var lines = logger.Object.AllBelow<Label>().Single().Text.Split('\n').Select(line => line[..line.IndexOf(' ')]).ToList();
            var buttons = logger.Object.AllBelow<Button>().Select(button => button.Object.Name == "prevButton" ? ", older" : ", newer");
            return $"{lines[0]}-{lines[^1]}{string.Concat(buttons)}";
        }
    }
}
