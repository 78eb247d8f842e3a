using System.Numerics;
using Engine;

namespace Tests;

public class TweenTests
{
    readonly List<string> seen = [];

    [Fact]
    public void A_tween_reads_its_start_when_it_begins_and_completes_once_in_a_later_step()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        thing.MoveTo(new(60, 0), 1).After(.5f).Eased(Ease.Linear).Then(() => seen.Add("done"));
        thing.Position = new(0, 30);
        test.Seconds(1);
        Assert.True(Vector2.Distance(new(30, 15), thing.Position) < 1e-3);
        test.Seconds(.5f);
        Assert.Equal(["done"], seen);

        thing.MoveTo(Vector2.Zero, 0).Then(() => seen.Add("at once"));
        Assert.Single(seen);
        test.Steps();
        Assert.Equal((Vector2.Zero, 2), (thing.Position, seen.Count));
    }

    [Theory]
    [InlineData("kill", 30)]
    [InlineData("kill at end", 60)]
    [InlineData("back to start", 0)]
    public void A_killed_tween_never_completes(string how, float expected)
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        var tween = thing.MoveTo(new(60, 0), 1).Eased(Ease.Linear).Named(7).Then(() => seen.Add("done"));
        test.Seconds(.5f);
        if (how == "kill") test.Host.Tweens.Kill(7);
        else if (how == "kill at end") test.Host.Tweens.KillOf(thing, atEnd: true);
        else tween.KillAtStart();
        test.Seconds(1);
        Assert.Equal(expected, thing.Position.X, 1e-3);
        Assert.Empty(seen);
    }

    [Fact]
    public void Relative_moves_add_up_and_swings_come_back()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        thing.MoveBy(new(0, -100), .6f).Eased(Ease.InBack);
        thing.MoveBy(new(40, 0), .5f);
        thing.PunchPosition(new(9, 9), .3f);
        thing.ShakePosition(7, .48f, 15);
        thing.JumpBy(new(10, 0), 50, .4f);
        test.Seconds(1);
        Assert.True(Vector2.Distance(new(50, -100), thing.Position) < .01f, $"{thing.Position}");
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_time_and_repeats_them_from_their_first_start()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        new Sequence()
            .Append(thing.MoveTo(new(10, 0), .5f)).Join(thing.TurnTo(90, .25f)).Call(() => seen.Add($"x {thing.Position.X}"))
            .Wait(.25f).Append(thing.MoveTo(new(20, 0), .25f)).CallAt(.25f, () => seen.Add($"turned {thing.Rotation}"))
            .Repeat(2).Then(() => seen.Add("done"));
        test.Seconds(.9f);
        Assert.Equal(["turned 90", "x 10"], seen);
        test.Seconds(.2f);
        Assert.InRange(thing.Position.X, 1, 9);
        test.Seconds(.9f);
        Assert.Equal(["turned 90", "x 10", "turned 90", "x 10", "done"], seen);
        Assert.Equal(20, thing.Position.X);
    }

    [Theory]
    [InlineData(.49f, 0)]
    [InlineData(.5f, 0)]
    [InlineData(.49f, 90)]
    [InlineData(.5f, 90)]
    public void A_sequence_that_one_of_its_own_calls_ends_moves_nothing_any_more(float seconds, float rotation)
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        var sequence = new Sequence();
        sequence.Append(thing.MoveTo(new(10, 0), seconds)).Call(() => sequence.Kill(atEnd: rotation > 0)).Join(thing.TurnTo(rotation, 0)).Repeat(3);
        test.Seconds(2);
        Assert.Equal((10, rotation), (thing.Position.X, thing.Rotation));
    }

    [Fact]
    public void An_ease_over_a_sequence_may_run_back_and_forth_over_its_parts()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        new Sequence().Append(thing.MoveTo(new(10, 0), .5f).Eased(Ease.Linear)).Append(thing.MoveTo(new(20, 0), .5f).Eased(Ease.Linear))
            .Eased(Ease.OutBack);
        var furthest = 0f;
        for (var i = 0; i < 60; i++)
        {
            test.Steps();
            furthest = Math.Max(furthest, thing.Position.X);
        }
        Assert.Equal((20, 20), (thing.Position.X, furthest));
    }

    [Fact]
    public void What_belongs_to_a_destroyed_object_ends_in_silence()
    {
        using var test = new TestHost();
        var thing = new SceneObject("thing");
        var caller = thing.Add<Caller>();
        thing.MoveTo(new(5, 0), .5f).Then(() => seen.Add("moved"));
        new Sequence().Append(thing.ScaleTo(2, .1f)).Call(() => seen.Add("scaled")).Repeat();
        test.Host.Tweens.Call(.2f, caller.Call);
        thing.Destroy();
        test.Seconds(1);
        Assert.Equal(0, caller.Calls);
        Assert.Empty(seen);
    }

    [Fact]
    public void A_completion_that_throws_stops_nothing_else()
    {
        using var test = new TestHost { ExpectsExceptions = true };
        test.Host.Tweens.Call(.1f, () => throw new InvalidOperationException());
        test.Host.Tweens.Call(.1f, () => seen.Add("next"));
        test.Seconds(.2f);
        Assert.Equal(["next"], seen);
    }

    [Fact]
    public void Everyone_who_waits_for_the_end_hears_of_it_whatever_becomes_of_the_others()
    {
        using var test = new TestHost { ExpectsExceptions = true };
        var gone = new SceneObject("thing").Add<Caller>();
        test.Host.Tweens.Call(.1f, static () => { }).Then(() => throw new InvalidOperationException()).Then(() => seen.Add("heard")).Then(gone.Call);
        gone.Object.Destroy();
        test.Seconds(.2f);
        Assert.Equal(0, gone.Calls);
        Assert.Equal(["heard"], seen);
    }

    sealed class Caller : Component
    {
        public int Calls { get; private set; }

        public void Call() => Calls++;
    }
}
