using System.Numerics;
using Engine;

namespace Tests;

public sealed class ClipTests : IDisposable
{
    readonly TestHost test = new();
    readonly List<string> told = [];
    readonly SceneObject thing;
    readonly ClipPlayer player;

    public ClipTests()
    {
        thing = new("Panel") { Position = new(0, 100) };
        player = thing.Add<ClipPlayer>();
        player.Marked += told.Add;
        test.Host.Clips.Add(new("drop", .5f, Drop, Marks: (.25f, "half")));
        test.Host.Clips.Add(new("sway", .5f, static thing => time => thing.Rotation = time, Loops: true));
    }

    public void Dispose() => test.Dispose();

    static Action<float> Drop(SceneObject thing)
    {
        var rest = thing.Position;
        return time => thing.Position = rest + new Vector2(0, 1000 * (.5f - time));
    }

    [Fact]
    public void A_clip_shows_its_first_pose_at_once_and_ends_in_its_last()
    {
        player.Play("drop", () => told.Add("end"));
        Assert.Equal(600, thing.Position.Y);
        test.Host.Clock.Scale = 0;
        test.Steps(31);
        Assert.Equal(100, thing.Position.Y, .01f);
        Assert.Equal(["half", "end"], told);
        player.Sample("Drop", .25f);
        Assert.Equal(350, thing.Position.Y, .01f);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void Clips_queue_up_and_a_missing_one_holds_nobody_up()
    {
        player.Play("nothing", () => told.Add("nothing"));
        player.Queue("drop", () => told.Add("drop"));
        player.Queue("sway", () => told.Add("never"));
        Assert.Empty(told);
        test.Seconds(3);
        Assert.Equal(["nothing", "half", "drop"], told);
        Assert.Equal("sway", player.Current);
        Assert.Single(test.Log, entry => entry.Kind == LogKind.Warning);
    }

    [Fact]
    public void States_change_by_triggers_flags_and_the_end_of_their_clips()
    {
        var animator = thing.Add<StateAnimator>()
            .Add("idle", "sway").Add("falling", "drop").Add("down")
            .LeadOn("Start", "idle", "falling")
            .Lead("falling", "down")
            .Lead(StateAnimator.Any, "idle", static animator => animator.Flag("Reset"));
        test.Seconds(1);
        Assert.Equal("idle", animator.Current);
        animator.Pull("Start");
        test.Steps(2);
        Assert.Equal("falling", animator.Current);
        test.Seconds(1);
        Assert.Equal("down", animator.Current);
        animator.Set("Reset", true);
        test.Steps(2);
        Assert.Equal("idle", animator.Current);
    }
}
