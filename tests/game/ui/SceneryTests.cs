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

    /// <summary>Through a gap between two parts the sky is seen, or nothing at all on the title view, which has none.</summary>
    [Theory]
    [InlineData(0, 1600, 1000)]
    [InlineData(0, 1921, 1080)]
    [InlineData(0, 1366, 728)]
    [InlineData(20, 2560, 1080)]
    [InlineData(193, 2426, 882)]
    public void The_parts_of_the_land_meet_in_windows_of_any_size(int level, int width, int height)
    {
        using var test = new TestHost();
        var thing = new SceneObject("Scenery");
        thing.Lay().Fill();
        thing.Add(new Scenery { Look = level == 0 ? SceneryLook.Title : LocationBackground.LookOf(level) });
        test.Host.Screen.Resize(width, height);
        test.Seconds(.1f);
        using var picture = SKBitmap.Decode(test.Host.Renderer.Picture(width, height));
        var lower = Enumerable.Range(height / 2, height / 2).ToList();
        Assert.DoesNotContain(Enumerable.Range(1, width - 2), x => lower.Count(y => Differ(x, x - 1, y) && Differ(x, x + 1, y)) > lower.Count / 2);

        bool Differ(int x, int other, int y) => Math.Abs(picture.GetPixel(x, y).Red - picture.GetPixel(other, y).Red) > 4;
    }

    /// <summary>The picture for the new window takes a moment.</summary>
    [Fact]
    public void The_land_fills_the_window_also_in_the_moment_when_it_grows()
    {
        using var test = new TestHost();
        var thing = new SceneObject("Scenery");
        thing.Lay().Fill();
        thing.Add(new Scenery { Look = SceneryLook.Title });
        using var surface = SKSurface.Create(new SKImageInfo(1601, 790));
        test.Host.Screen.Resize(450, 800);
        test.Host.Renderer.Draw(surface.Canvas);
        surface.Canvas.Clear(SKColors.Black);
        test.Host.Screen.Resize(1601, 790);
        test.Host.Renderer.Draw(surface.Canvas);
        using var picture = SKBitmap.FromImage(surface.Snapshot());
        Assert.DoesNotContain(SKColors.Black, Enumerable.Range(0, 1601).Select(x => picture.GetPixel(x, 400)));
    }

    [Fact]
    public void Neighbouring_levels_look_different()
    {
        // Those that are still to come have their place already.
        for (var level = 1; level < AppConfig.LevelCount + 100; level++)
        {
            var (one, next) = (LocationBackground.LookOf(level), LocationBackground.LookOf(level + 1));
            Assert.NotNull(next.Scene);
            Assert.True(one.Scene != next.Scene || one.Light != next.Light && one.Set != next.Set, $"Levels {level} and {level + 1}");
        }
    }
}
