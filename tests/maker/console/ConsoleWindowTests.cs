namespace Tests.Console;

public sealed class ConsoleWindowTests : IDisposable
{
    readonly MakerRun run = new(expectsExceptions: true);

    /// <summary>A switch shows its new state, does what belongs to it, and begins anew when the player's data are cleared.</summary>
    [Fact]
    public void A_switch_is_pressed_in_the_window_that_the_hot_key_opens()
    {
        run.Strike("`");
        Press("FPS Visible: False");
        Assert.True(UIManager.GetPermanentView<DebugStatisticsPermanentView>()!.Object.IsOn);
        Press("FPS Visible: True");
        Press("FPS Visible: False");
        Assert.Contains("FPS Visible: True", Texts());
        run.Strike("`");
        Assert.False(DebugTools.DebugUI.IsShown);
        DebugTools.Model.Reset();
        run.Strike("`");
        Assert.Contains("FPS Visible: False", Texts());
    }

    /// <summary>Each new exception opens the window with the log, also after many others, but only once.</summary>
    [Fact]
    public void An_exception_opens_the_log()
    {
        DebugTools.Model.IsActiveLogger = false;
        for (var i = 1; i <= 4; i++)
        {
            Log.Error("No exception");
            run.Test.Steps();
            Assert.False(DebugTools.DebugUI.IsShown);
            Log.Exception(new InvalidOperationException($"Broken {i}"));
            run.Test.Steps();
            Assert.Contains($"[Exception] Broken {i}", Texts());
            DebugTools.DebugUI.Hide();
            run.Test.Steps();
        }
    }

    [Fact]
    public void The_log_is_collapsed_searched_and_cleared()
    {
        DebugTools.Model.LogList.Clear();
        run.Strike("`");
        Press("Log");
        foreach (var text in (string[])["Apple", "pear", "Apple"]) Log.Warning(text);
        Log.Info("apple tree");
        Assert.Equal(["Apple", "pear", "Apple", "apple tree"], Lines());
        Press("Collapse");
        Log.Warning("Apple");
        Assert.Equal(["Apple", "pear", "apple tree"], Lines());
        Assert.Contains("3", Texts());
        Assert.Contains("Warning 4", Texts());

        Press("Search");
        run.Click(Window.AllBelow<TextEntry>().Single().Object);
        // The letters of the search are no orders: this one would open a dialog.
        run.Test.Host.Input.Type("APPLE");
        run.Strike("D");
        Assert.Empty(UIManager.DialogManager.Dialogs);
        Assert.Equal(["Apple", "apple tree"], Lines());
        Press("Match case");
        Assert.Empty(Lines());
        Press("Empty");
        Press("Warning 4");
        Assert.Equal(["apple tree"], Lines());
        Press("Clear");
        Assert.Empty(Lines());
        Assert.Contains("Warning 0", Texts());
    }

    [Fact]
    public void Every_page_opens_without_an_error()
    {
        run.Strike("`");
        foreach (var page in Window.AllBelow<InfoButton>().FindAll(static button => button.Object.Name.StartsWith("tabButtons")))
            run.Click(page.Object);
        run.Test.Seconds(6);
        Assert.Equal("0", DebugTools.Model.LogList.ErrorsCount);
        Assert.True(Window.FindBelow<WidgetsTab>() != null);
    }

    public void Dispose() => run.Dispose();

    static SceneObject Window => Host.Current.Scene.Find<DebugTabs>()!.Object;

    static IEnumerable<string> Texts() => Window.AllBelow<Label>().Select(label => label.Text);

    static IEnumerable<string> Lines() => Window.AllBelow<LogItem>().Select(line => line.Data.Message);

    void Press(string title) => run.Click(Window.AllBelow<Label>().First(label => label.Text == title).Object);
}
