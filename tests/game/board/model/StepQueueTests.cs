namespace Tests.Board;

public sealed class StepQueueTests
{
    readonly List<string> order = [];

    [Fact]
    public void Commands_run_one_at_a_time_by_priority_and_arrival()
    {
        using var level = new BareLevel();
        var queue = level.Level.Queue;
        queue.Add(new Work("late 1", order, meanwhile: () => queue.Add(new Work("match", order), StepQueuePriority.Automatch)), StepQueuePriority.Late);
        queue.Add(new Work("late 2", order), StepQueuePriority.Late);
        queue.Add(new Work("end", order), StepQueuePriority.EndGame);
        queue.Add(new Work("move", order), StepQueuePriority.Automove);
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
        var effect = new Work("effect", order);
        queue.ExecuteSimultaniously(effect, StepQueuePriority.IndependentEffects);
        queue.Add(new Work("end", order), StepQueuePriority.EndGame);
        queue.Add(new Work("turn", order), StepQueuePriority.Finalize);
        level.Test.Steps(20);
        Assert.Equal(["effect", "turn", "effect.", "turn."], order);
        Assert.True(queue.IsQueueBusy());
        effect.IsCompleted = true;
        level.Test.Until(() => !queue.IsQueueBusy());
        Assert.Equal("end.", order[^1]);
    }

    [Fact]
    public void A_volley_goes_on_without_a_member_that_fails()
    {
        using var level = new BareLevel(expectsExceptions: true);
        level.Level.Queue.ExecuteSimultaniously(
            new SimultaneousMultiCommand([new Broken(false), new Work("shot", order)], .1f, 0), StepQueuePriority.Automatch);
        level.Test.Until(() => !level.Level.Queue.IsQueueBusy());
        Assert.Equal("shot.", order[^1]);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void A_command_that_throws_does_not_block_the_board(bool beside, bool atOnce)
    {
        using var level = new BareLevel(expectsExceptions: true);
        var (queue, broken) = (level.Level.Queue, new Broken(atOnce));
        if (beside) queue.ExecuteSimultaniously(broken, StepQueuePriority.Automatch);
        else queue.Add(broken, StepQueuePriority.Automatch);
        queue.Add(new Work("next", order), StepQueuePriority.Automatch);
        level.Test.Until(() => !queue.IsQueueBusy());
        Assert.Equal(["next", "next."], order);
        Assert.Single(level.Test.Log, entry => entry.Kind == LogKind.Exception);
    }

    [Fact]
    public void The_same_work_is_not_added_twice()
    {
        using var level = new BareLevel();
        var queue = level.Level.Queue;
        queue.AddIfNotRepeat(new Work("a", order), StepQueuePriority.Automatch);
        queue.AddIfNotRepeat(new Work("b", order), StepQueuePriority.Automatch);
        Assert.Equal(1, queue.Count);
        queue.Add(new Broken(true), StepQueuePriority.Automatch);
        Assert.False(queue.AddIfNotContains(new Work("c", order), StepQueuePriority.Automatch));
        Assert.True(queue.AddIfNotContains(new Work("c", order), StepQueuePriority.Late));
        queue.AddIfNotRepeat(new Work("d", order), StepQueuePriority.Automatch);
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
    public void A_controller_that_leaves_costs_nobody_a_notice()
    {
        using var level = new BareLevel();
        var bus = level.Level.EventBus;
        bus.AddHandler<Leaver>();
        bus.AddHandler<StepWitness>().Told = () => order.Add("step");
        bus.Step();
        Assert.Single(order);
    }

    sealed class Work(string name, List<string> order, Action? meanwhile = null) : IAsyncCommand
    {
        public bool IsCompleted { get; set; }

        public IEnumerator<Wait> Execute()
        {
            order.Add(name);
            meanwhile?.Invoke();
            yield return Wait.Step;
            order.Add(name + ".");
        }
    }

    sealed class Broken(bool atOnce) : IAsyncCommand
    {
        public bool IsCompleted => false;

        public IEnumerator<Wait> Execute() => atOnce ? throw new InvalidOperationException() : Later();

        static IEnumerator<Wait> Later()
        {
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
