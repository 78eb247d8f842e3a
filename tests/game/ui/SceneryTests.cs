using SkiaSharp;

namespace Tests;

public sealed class SceneryTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(50)]
    [InlineData(99)]
    [InlineData(148)]
    [InlineData(193)]
    [InlineData(242)]
    [InlineData(291)]
    [InlineData(340)]
    [InlineData(387)]
    public void Every_place_fills_a_wide_window_and_lives_through_a_whole_level(int level)
    {
        using var test = new TestHost();
        var thing = new SceneObject("Scenery");
        thing.Lay().Fill();
        var scenery = thing.Add(new Scenery { Look = LocationBackground.LookOf(level) });
        foreach (var moment in Enum.GetValues<LevelMoment>())
        {
            scenery.Begin(moment);
            test.Seconds(2);
            using var picture = SKBitmap.Decode(test.Host.Renderer.Picture(640, 200));
            foreach (var x in (int[])[0, 100, 320, 540, 639])
                foreach (var y in (int[])[0, 100, 199]) Assert.NotEqual(SKColors.Black, picture.GetPixel(x, y));
        }
        Assert.DoesNotContain(test.Log, static entry => entry.Kind != LogKind.Info);
    }

    /// <summary>The title has no sky of its own behind its parts, so every gap between them would be black.</summary>
    [Theory]
    [InlineData(1600, 1000)]
    [InlineData(1921, 1080)]
    [InlineData(1366, 728)]
    public void The_parts_of_the_land_meet_in_windows_of_any_size(int width, int height)
    {
        using var test = new TestHost();
        var thing = new SceneObject("Scenery");
        thing.Lay().Fill();
        thing.Add(new Scenery { Look = SceneryLook.Title });
        test.Host.Screen.Resize(width, height);
        test.Seconds(.1f);
        using var picture = SKBitmap.Decode(test.Host.Renderer.Picture(width, height));
        Assert.DoesNotContain(SKColors.Black, Enumerable.Range(0, width).Select(x => picture.GetPixel(x, height / 2)));
    }

    [Fact]
    public void Neighbouring_levels_look_different()
    {
        for (var level = 1; level < AppConfig.LevelCount; level++)
        {
            var (one, next) = (LocationBackground.LookOf(level), LocationBackground.LookOf(level + 1));
            Assert.True(one.Scene != next.Scene || one.Light != next.Light && one.Set != next.Set, $"Levels {level} and {level + 1}");
        }
    }
}
