using Tests.Shell;

namespace Tests.Dialogs;

public sealed class StoryTests : IDisposable
{
    readonly GameRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void The_story_is_told_picture_by_picture_and_leads_into_the_first_level()
    {
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is HomeScreen { Phase: ViewPhase.Shown });
        run.Test.Press("template");
        run.Test.Until(() => !UIManager.DialogManager.DialogsShown);
        UIManager.ChangeScreen<PrehistoryScreen>();
        run.Test.Until(() => UIManager.ScreenManager.CurrentScreen is PrehistoryScreen { Phase: ViewPhase.Shown });
        var pages = UIManager.ScreenManager.CurrentScreen!.Object.AllBelow<PrehistoryPage>(inactive: true);
        Assert.Equal([true, false], pages.Select(page => page.Object.IsActive));
        // Clicks that were still meant for the title view turn nothing.
        for (var clicks = 0; clicks < 5; clicks++) run.Test.Press("nextButton");
        Assert.Equal([true, false], pages.Select(page => page.Object.IsActive));
        for (var clicks = 0; clicks < 3; clicks++) Next();
        // The first page stays until the next one has come to light over it.
        Assert.Equal([true, true], pages.Select(page => page.Object.IsActive));
        run.Test.Until(() => !pages[0].Object.IsActive);
        Assert.True(pages[1].Object.IsActive);
        for (var clicks = 0; clicks < 2; clicks++) Next();
        Assert.IsType<PrehistoryScreen>(UIManager.ScreenManager.CurrentScreen);
        Next();
        Assert.True(pages[1].Object.IsActive);
        run.Test.Until(() => App.Location != null);
        Assert.Equal((1, true), (App.Location!.Model.LocationData.Number, App.SaveData.PrehistoryShown.Value));

        void Next()
        {
            run.Test.Seconds(1);
            run.Test.Press("nextButton");
        }
    }
}
