using Engine;

namespace Tests;

public class RoutineTests
{
    readonly List<string> seen = [];

    [Fact]
    public void A_routine_runs_at_once_and_goes_on_in_the_step_in_which_its_inner_one_ends()
    {
        using var test = new TestHost();
        var owner = new SceneObject("owner").Add<Recorder>();
        owner.Run(Outer());
        Assert.Equal(["outer", "inner"], seen);
        test.Steps(2);
        Assert.Equal(["outer", "inner", "after 2", "last"], seen);

        IEnumerator<Wait> Outer()
        {
            seen.Add("outer");
            yield return Wait.For(Inner());
            seen.Add($"after {test.Host.Clock.Steps}");
            yield return Wait.For(owner.Run(Inner(0)));
            seen.Add("last");
        }

        IEnumerator<Wait> Inner(int steps = 2)
        {
            if (steps > 0) seen.Add("inner");
            for (; steps > 0; steps--) yield return Wait.Step;
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(.5f, 30)]
    [InlineData(.51f, 31)]
    public void Seconds_last_the_same_number_of_steps_whenever_they_begin(float seconds, int steps)
    {
        using var test = new TestHost();
        var owner = new SceneObject("owner").Add<Recorder>();
        for (var start = 0; start < 200; start++)
        {
            var routine = owner.Run(Once(Wait.Seconds(seconds)));
            test.Steps(steps - 1);
            Assert.False(routine.IsDone);
            test.Steps();
            Assert.True(routine.IsDone);
        }
    }

    [Fact]
    public void Game_time_stands_still_in_a_pause_and_real_time_does_not()
    {
        using var test = new TestHost();
        var owner = new SceneObject("owner").Add<Recorder>();
        test.Host.Clock.Scale = 0;
        var (game, real) = (owner.Run(Once(Wait.Seconds(.1f))), owner.Run(Once(Wait.RealSeconds(.1f))));
        test.Seconds(1);
        Assert.Equal((false, true), (game.IsDone, real.IsDone));
    }

    [Fact]
    public void In_slow_motion_game_time_takes_longer()
    {
        using var test = new TestHost();
        var owner = new SceneObject("owner").Add<Recorder>();
        test.Host.Clock.Slowness = 5;
        var (game, real) = (owner.Run(Once(Wait.Seconds(1))), owner.Run(Once(Wait.RealSeconds(1))));
        test.Seconds(4.9f);
        Assert.Equal((false, true), (game.IsDone, real.IsDone));
        test.Seconds(.2f);
        Assert.True(game.IsDone);
    }

    [Fact]
    public void The_end_of_a_step_comes_once_a_step_after_the_drawing()
    {
        using var test = new TestHost();
        new SceneObject("owner").Add<Recorder>().Run(Ends());
        test.Host.Step(() => seen.Add("draw"));
        test.Host.Step(() => seen.Add("draw"));
        Assert.Equal(["draw", "end", "draw", "end"], seen);

        IEnumerator<Wait> Ends()
        {
            while (true)
            {
                yield return Wait.EndOfStep;
                seen.Add("end");
            }
        }
    }

    [Fact]
    public void Routines_end_with_their_component_their_object_or_by_hand_but_not_with_their_neighbours()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        var (first, second) = (thing.Add<Recorder>(), thing.Add<Recorder>());
        var (mine, other, third) = (first.Run(Endless()), second.Run(Endless()), second.Run(Endless()));
        first.StopRoutines();
        third.Stop();
        Assert.Equal((true, false, true), (mine.IsDone, other.IsDone, third.IsDone));
        thing.IsOn = false;
        Assert.True(other.IsDone);
        Assert.Equal(3, seen.Count(line => line == "last words"));
        Assert.True(first.Run(Endless()).IsDone);
    }

    [Fact]
    public void A_routine_that_switches_its_own_object_off_runs_to_its_next_wait_and_no_further()
    {
        using var test = new TestHost();
        var owner = new SceneObject("thing").Add<Recorder>();
        owner.Run(Hide());
        owner.Object.IsOn = true;
        test.Steps(3);
        Assert.Equal(["hidden"], seen);

        IEnumerator<Wait> Hide()
        {
            owner.Object.IsOn = false;
            seen.Add("hidden");
            yield return Wait.Step;
            seen.Add("never");
        }
    }

    [Fact]
    public void Whoever_waits_for_a_routine_that_throws_or_is_stopped_goes_on()
    {
        using var test = new TestHost { ExpectsExceptions = true };
        var owner = new SceneObject("thing").Add<Recorder>();
        var endless = owner.Run(Endless());
        var waiting = owner.Run(Once(Wait.For(endless)));
        Assert.True(owner.Run(Once(Wait.For(Throwing()))).IsDone);
        endless.Stop();
        test.Steps();
        Assert.True(waiting.IsDone);
    }

    static IEnumerator<Wait> Once(Wait wait)
    {
        yield return wait;
    }

    static IEnumerator<Wait> Throwing()
    {
        if (Environment.TickCount64 > 0) throw new InvalidOperationException();
        yield break;
    }

    IEnumerator<Wait> Endless()
    {
        try
        {
            while (true) yield return Wait.Step;
        }
        finally
        {
            seen.Add("last words");
        }
    }
}
