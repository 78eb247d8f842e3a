namespace Tests.Foundation;

public class CallbackTests
{
    static readonly AsyncLocal<int> StaticCalls = new();

    sealed class Listener : Component
    {
        public int Calls { get; private set; }

        public void Hear() => Calls++;
    }

    [Fact]
    public void Neither_a_destroyed_listener_nor_one_that_fails_keeps_the_others_from_hearing()
    {
        using var test = new TestHost { ExpectsExceptions = true };
        var dead = new SceneObject("Dead").Add<Listener>();
        var alive = new SceneObject("Alive").Add<Listener>();
        Action callback = alive.Hear;
        callback += dead.Hear;
        callback += static () => throw new InvalidOperationException();
        callback += CountStatic;
        callback += alive.Hear;
        dead.Object.Destroy();
        test.Steps();

        StaticCalls.Value = 0;
        callback.SafeInvoke();
        Assert.Equal((2, 0, 1), (alive.Calls, dead.Calls, StaticCalls.Value));
        ((Action?)null).SafeInvoke();
    }

    [Fact]
    public void An_event_lets_go_of_destroyed_listeners_when_another_one_comes()
    {
        using var test = new TestHost();
        var dead = new SceneObject("Dead").Add<Listener>();
        var alive = new SceneObject("Alive").Add<Listener>();
        Action? callback = null;
        callback = callback.With(dead.Hear).With(alive.Hear);
        Assert.Equal(2, callback!.GetInvocationList().Length);
        dead.Object.Destroy();
        test.Steps();
        Assert.Equal([alive, alive], callback.With(alive.Hear)!.GetInvocationList().Select(static listener => listener.Target));
    }

    [Fact]
    public void A_delayed_call_comes_while_the_game_is_paused_unless_it_was_cancelled()
    {
        using var test = new TestHost();
        test.Host.Clock.Scale = 0;
        var calls = "";
        DelayedCalls.AddDelayedAction(() => calls += "a", 2);
        var cancelled = DelayedCalls.AddDelayedAction(() => calls += "b", 2);
        CoroutinerSingleton.Instance.AddDelayedAction(() => calls += "c", 1);
        CoroutinerSingleton.Instance.AddDelayedAction(null, 1);
        DelayedCalls.CancelAction(cancelled);
        test.Seconds(1.9f);
        Assert.Equal("c", calls);
        test.Seconds(.2f);
        Assert.Equal("ca", calls);
    }

    [Fact]
    public void A_free_routine_takes_its_scene_object_with_it()
    {
        using var test = new TestHost();
        var routine = Coroutiner.StartCoroutine(TwoSteps());
        Assert.NotNull(test.Host.Scene.Find("Coroutiner"));
        test.Steps(4);
        Assert.True(routine.IsDone);
        Assert.Null(test.Host.Scene.Find("Coroutiner"));
    }

    static void CountStatic() => StaticCalls.Value++;

    static IEnumerator<Wait> TwoSteps()
    {
        yield return Wait.Step;
        yield return Wait.Step;
    }
}
