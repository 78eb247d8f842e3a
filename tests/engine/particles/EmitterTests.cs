using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public sealed class EmitterTests : IDisposable
{
    readonly TestHost test = new();
    int ends;

    public void Dispose() => test.Dispose();

    Emitter NewEmitter() => new SceneObject("Fountain").Add(new Emitter { Rate = 60, Burst = 5, Duration = .5f, Life = (.5f, 1), Speed = 100 });

    [Fact]
    public void A_play_ends_once_when_its_last_particle_is_gone()
    {
        var emitter = NewEmitter();
        emitter.Play(() => ends++);
        test.Steps(2);
        Assert.Equal(7, emitter.Count);
        test.Seconds(.6f);
        Assert.False(emitter.IsPlaying);
        Assert.Equal(0, ends);
        test.Seconds(2);
        Assert.Equal((1, 0), (ends, emitter.Count));
    }

    [Fact]
    public void A_paused_emitter_stands_still_and_goes_on()
    {
        var emitter = NewEmitter();
        emitter.Play(() => ends++);
        test.Steps(10);
        emitter.WithChildren(static one => one.Pause());
        var count = emitter.Count;
        test.Seconds(3);
        Assert.Equal(count, emitter.Count);
        emitter.Play();
        test.Seconds(3);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void Particles_stay_behind_where_they_should()
    {
        var emitter = new SceneObject("Comet")
            .Add(new Emitter { Burst = 1, Duration = 0, Life = 9, Size = 100, SizeAtEnd = 1, Colour = SKColors.Red, StaysBehind = true });
        emitter.Play();
        test.Steps(1);
        emitter.Object.Position = new Vector2(300, 0);
        Assert.Equal(SKColors.Red, new Photo(test.Host)[0, 0]);
        emitter.StaysBehind = false;
        Assert.Equal(SKColors.Red, new Photo(test.Host)[300, 0]);
    }
}
