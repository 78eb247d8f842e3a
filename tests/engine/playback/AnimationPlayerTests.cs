using Engine;

namespace Tests;

public sealed class AnimationPlayerTests : IDisposable
{
    readonly TestHost test = new();
    readonly ContentFolder folder = new();
    readonly List<string> told = [];

    public void Dispose()
    {
        folder.Dispose();
        test.Dispose();
    }

    /// <summary>Half a second with marks, of which "loop" names a span of a tenth.</summary>
    AnimationPlayer NewPlayer(string marks = """{"cm":"hit","tm":15,"dr":0},{"cm":"last","tm":30,"dr":0}""")
    {
        folder.With("animations/act.json", $$"""{"v":"5.7.0","fr":60,"ip":0,"op":30,"w":100,"h":100,"markers":[{{marks}}],"layers":[]}""");
        var player = new SceneObject("Actor").Add<AnimationPlayer>();
        player.Animation = folder.Open().Animation("act");
        player.Marked += told.Add;
        return player;
    }

    [Fact]
    public void A_play_tells_its_marks_and_its_end_once_each_in_their_steps()
    {
        var player = NewPlayer();
        player.Play(done: () => told.Add("end"));
        test.Steps(15);
        Assert.Empty(told);
        test.Steps();
        Assert.Equal(["hit"], told);
        test.Steps(14);
        Assert.Equal(["hit"], told);
        test.Steps();
        Assert.Equal(["hit", "last", "end"], told);
        test.Steps(60);
        Assert.Equal(3, told.Count);
    }

    [Fact]
    public void A_missing_animation_is_over_in_the_next_step()
    {
        var player = new SceneObject("Actor").Add<AnimationPlayer>();
        player.Play(folder.Open().Animation("nothing"), done: () => told.Add("end"));
        test.Steps(1);
        Assert.Empty(told);
        test.Steps(1);
        Assert.Equal(["end"], told);
        Assert.Single(test.Log);
    }

    [Theory]
    [InlineData("stopped")]
    [InlineData("replaced")]
    [InlineData("hidden")]
    [InlineData("destroyed")]
    public void A_play_that_is_broken_off_reports_nothing(string how)
    {
        var player = NewPlayer("");
        player.Play(done: () => told.Add("end"));
        test.Steps(5);
        switch (how)
        {
            case "stopped": player.Stop(); break;
            case "replaced": player.Play(); break;
            case "hidden": player.Object.IsOn = false; break;
            case "destroyed": player.Object.Destroy(); break;
        }
        test.Steps(5);
        player.Object.IsOn = true;
        test.Seconds(1);
        Assert.Empty(told);
    }

    [Fact]
    public void A_looped_play_repeats_its_marked_span()
    {
        var player = NewPlayer("""{"cm":"loop","tm":10,"dr":6},{"cm":"in","tm":12,"dr":0},{"cm":"after","tm":20,"dr":0}""");
        player.Play(loops: true, () => told.Add("end"));
        test.Steps(1 + 10 + 3 * 6);
        Assert.Equal(["loop", "in", "loop", "in", "loop", "in", "loop"], told);
    }

    [Fact]
    public void Game_time_holds_a_player_unless_it_keeps_real_time()
    {
        var player = NewPlayer();
        player.Play(done: () => told.Add("end"));
        test.Host.Clock.Scale = 0;
        test.Seconds(1);
        Assert.Empty(told);
        player.IsRealTime = true;
        test.Seconds(1);
        Assert.Equal("end", told[^1]);
    }
}
