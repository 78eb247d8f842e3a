namespace Tests.Board;

public sealed class StepQueueTests
{
    readonly List<string> order = [];

    [Fact]
    public void Commands_run_one_at_a_time_by_priority_and_arrival()
    {
        using var level = new BareLevel();
        var queue = level.Level.Queue;
        queue.Add(new Task("late 1", order, meanwhile: () => queue.Add(new Task("match", order), StepQueuePriority.Automatch)),
            StepQueuePriority.Late);
        queue.Add(new Task("late 2", order), StepQueuePriority.Late);
        queue.Add(new Task("end", order), StepQueuePriority.EndGame);
        queue.Add(new Task("move", order), StepQueuePriority.Automove);
        level.Level.EventBus.AddHandler<StepWitness>().Told = () => order.Add("step");
        level.Test.Until(() => !queue.IsQueueBusy());
        Assert.Equal(
            "move, move., step, late 1, late 1., step, match, match., step, late 2, late 2., step, end, end., step", string.Join(", ", order));
    }

    [Fact]
    public void Work_beside_the_queue_holds_back_its_own_priority_and_the_later_ones()
    {
        using var level = new BareLevel();
        var queue = level.Level.Queue;
        var isOver = false;
        var effect = new Task("effect", order, until: () => isOver);
        queue.ExecuteSimultaniously(effect, StepQueuePriority.IndependentEffects);
        queue.Add(new Task("end", order), StepQueuePriority.EndGame);
        queue.Add(new Task("turn", order), StepQueuePriority.Finalize);
        level.Test.Steps(20);
        Assert.Equal(["effect", "turn", "effect.", "turn."], order);
        Assert.True(queue.IsQueueBusy());
        isOver = true;
        level.Test.Until(() => !queue.IsQueueBusy());
        Assert.Equal("end.", order[^1]);
    }

    [Fact]
    public void A_volley_goes_on_without_a_member_that_fails()
    {
        using var level = new BareLevel(expectsExceptions: true);
        level.Level.Queue.ExecuteSimultaniously(
            new SimultaneousMultiCommand([new Broken(Fault.Later), new Task("shot", order)], .1f, 0), StepQueuePriority.Automatch);
        level.Test.Until(() => !level.Level.Queue.IsQueueBusy());
        Assert.Equal("shot.", order[^1]);
    }

    [Theory]
    [InlineData(true, Fault.None)]
    [InlineData(true, Fault.AtOnce)]
    [InlineData(true, Fault.Later)]
    [InlineData(false, Fault.None)]
    [InlineData(false, Fault.AtOnce)]
    [InlineData(false, Fault.Later)]
    public void A_command_that_fails_or_returns_early_does_not_block_the_board(bool beside, Fault fault)
    {
        using var level = new BareLevel(expectsExceptions: true);
        var (queue, broken) = (level.Level.Queue, new Broken(fault));
        if (beside) queue.ExecuteSimultaniously(broken, StepQueuePriority.Automatch);
        else queue.Add(broken, StepQueuePriority.Automatch);
        queue.Add(new Task("next", order), StepQueuePriority.Automatch);
        level.Test.Until(() => !queue.IsQueueBusy());
        Assert.Equal(["next", "next."], order);
        Assert.Equal(fault == Fault.None ? 0 : 1, level.Test.Log.Count(entry => entry.Kind == LogKind.Exception));
    }

    [Fact]
    public void The_same_work_is_not_added_twice()
    {
        using var level = new BareLevel();
        var queue = level.Level.Queue;
        queue.AddIfNotRepeat(new Task("a", order), StepQueuePriority.Automatch);
        queue.AddIfNotRepeat(new Task("b", order), StepQueuePriority.Automatch);
        Assert.Equal(1, queue.Count);
        queue.Add(new Broken(Fault.AtOnce), StepQueuePriority.Automatch);
        Assert.False(queue.AddIfNotContains(new Task("c", order), StepQueuePriority.Automatch));
        Assert.True(queue.AddIfNotContains(new Task("c", order), StepQueuePriority.Late));
        queue.AddIfNotRepeat(new Task("d", order), StepQueuePriority.Automatch);
        Assert.Equal(4, queue.Count);
        queue.Stop();
        Assert.False(queue.IsQueueBusy());
    }

    [Fact]
    public void A_delayed_action_stands_still_with_the_game()
    {
        using var level = new BareLevel();
        var isDone = false;
        level.Level.EventBus.AddHandler<DelayedActionInvoker>().AddDelayedAction(() => isDone = true, .5f);
        level.Test.Seconds(.25f);
        level.Test.Host.Clock.Scale = 0;
        level.Test.Seconds(1);
        level.Test.Host.Clock.Scale = 1;
        level.Test.Seconds(.2f);
        Assert.False(isDone);
        level.Test.Seconds(.1f);
        Assert.True(isDone);
    }

    [Fact]
    public void A_controller_that_leaves_or_fails_costs_nobody_a_notice()
    {
        using var level = new BareLevel(expectsExceptions: true);
        var bus = level.Level.EventBus;
        bus.AddHandler<StepWitness>().Told = () => throw new InvalidOperationException();
        bus.AddHandler<Leaver>();
        bus.AddHandler<StepWitness>().Told = () => order.Add("step");
        bus.Step();
        Assert.Single(order);
    }

    public enum Fault
    {
        /// <summary>It only ends before it has done anything.</summary>
        None,
        AtOnce,
        Later,
    }

    sealed class Task(string name, List<string> order, Action? meanwhile = null, Func<bool>? until = null) : AsyncCommand
    {
        protected override IEnumerator<Wait> Work()
        {
            order.Add(name);
            meanwhile?.Invoke();
            yield return Wait.Step;
            order.Add(name + ".");
            if (until != null) yield return Wait.Until(until);
        }
    }

    sealed class Broken(Fault fault) : AsyncCommand
    {
        protected override IEnumerator<Wait> Work() => fault == Fault.AtOnce ? throw new InvalidOperationException() : Later();

        IEnumerator<Wait> Later()
        {
            if (fault == Fault.None) yield break;
            yield return Wait.Step;
            throw new InvalidOperationException();
        }
    }

    sealed class StepWitness : LocController
    {
        public Action Told { get; set; } = () => { };

        public override void OnStep() => Told();
    }

    sealed class Leaver : LocController
    {
        public override void OnStep() => Loc.EventBus.RemoveHandler<Leaver>();
    }
}
