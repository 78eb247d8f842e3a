using Loc.Commands.Finalizers;

namespace Tests.Dialogs;

public sealed class GoalPanelTests
{
    /// <summary>Nothing was hit, so nobody else tells the panel.</summary>
    [Fact]
    public void A_wanted_sweet_that_was_overgrown_is_counted_on_the_panel_and_rings_there()
    {
        using var shown = new ShownLevel();
        var level = ShownLevel.Level;
        var goal = Assert.IsType<RemoveSimpleGoal>(level.Model.Goals.Goals[0]);
        var centre = new Point(2, 2);
        foreach (var side in PointUtils.EdgeSides) level.ConvertCell(centre + side, ElementType.Simple, goal.Color);
        level.ConvertCell(centre, ElementType.SpreadingBlocker, 0);
        shown.Test.Steps(2);
        var before = goal.Current;
        level.Queue.Add(new SpreadingCommand(), StepQueuePriority.Finalize);
        shown.Until(() => ShownLevel.Screen!.Object.AllBelow<GoalItemView>().Exists(item =>
            item.Object.AllBelow<Label>().Exists(label => label.Text == $"{goal.Total - before - 1}")));
        Assert.Contains(Host.One<Mixer>().Playing, static sound => sound.Clip.Name == App.Media.Config.LocationSounds.TaskCounted);
        shown.Until(() => !level.Queue.IsQueueBusy());
        Assert.Equal(before + 1, goal.Current);
    }

    [Fact]
    public void Many_goals_fit_their_row()
    {
        using var shown = new ShownLevel();
        var panel = ((LocationScreen)ShownLevel.Screen!).GoalPanel;
        for (var more = 0; more < 3; more++) panel.InitGoals(ShownLevel.Level.Model.Goals.Goals);
        shown.Test.Steps(3);
        var items = panel.Object.AllBelow<GoalItemView>();
        Assert.Equal(8, items.Count);
        var moves = ShownLevel.Screen!.Object.AllBelow<Label>().Single(static label => label.Object.Name == "movesText").Object.Lay();
        Assert.True(moves.WorldCorners()[2].X < items.Min(static item => item.Object.Lay().WorldCorners()[0].X));
        Assert.True(items.Max(static item => item.Object.Lay().WorldCorners()[2].X) < shown.Test.Host.Screen.Size.X / 2 - 40);
    }

    /// <summary>The score is raised to exactly what the star asks for, and the bar must not fall short of it by a rounding.</summary>
    [Fact]
    public void Who_wins_with_too_few_points_sees_the_first_star_light_up()
    {
        using var shown = new ShownLevel(number: 3, maxDone: 2, lastUnlocked: 3);
        var score = ShownLevel.Level.Model.Score;
        score.ForceToOneStar();
        Assert.Equal(1, ((LocationScreen)ShownLevel.Screen!).ProgressBarView.GetStarsProgress(score.Progress));
    }
}
