using Loc.Commands.Finalizers;
using Loc.Models.Goals;

namespace Tests.Dialogs;

public sealed class GoalPanelTests
{
    /// <summary>Nothing was hit, so nobody else tells the panel.</summary>
    [Fact]
    public void A_wanted_sweet_that_was_overgrown_is_counted_on_the_panel()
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
        shown.Until(() => !level.Queue.IsQueueBusy());
        shown.Test.Seconds(1);
        Assert.Equal(before + 1, goal.Current);
        Assert.Contains(ShownLevel.Screen!.Object.AllBelow<GoalItemView>(), item => item.Object.AllBelow<Label>().Exists(label => label.Text == $"{goal.Total - goal.Current}"));
    }
}
