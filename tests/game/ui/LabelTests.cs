using SkiaSharp;

namespace Tests;

public sealed class LabelTests : IDisposable
{
    static readonly TextStyle Style = new(50, SKColors.White);

    readonly TestHost test = new();

    public void Dispose() => test.Dispose();

    static Label NewLabel(string text, int lines = 1)
    {
        var label = new SceneObject("Label").Add<Label>();
        (label.Text, label.Style, label.Lines) = (text, Style, lines);
        return label;
    }

    [Theory]
    [InlineData("honey garden", 2)]
    [InlineData("honey\u00a0garden", 1)]
    [InlineData("honey\ngarden", 2)]
    [InlineData("honey", 1)]
    public void Lines_break_at_spaces_but_not_at_binding_ones(string text, int lines)
    {
        var size = NewLabel(text, lines: 3).NaturalSize(width: 250);
        Assert.InRange(size.X, 1, 250.5f);
        Assert.Equal(lines == 2, size.Y > Style.Size);
    }

    [Fact]
    public void A_long_text_shrinks_until_it_fits_its_area()
    {
        var label = NewLabel("Welcome to the honey garden on the lilac terraces");
        label.Object.Lay().Size = new(300, 60);
        using var picture = SKBitmap.Decode(test.Host.Renderer.Picture(1152, 2048));
        var ink =
            from x in Enumerable.Range(0, picture.Width) where Enumerable.Range(980, 90).Any(y => picture.GetPixel(x, y).Red > 128) select x - 576;
        Assert.InRange(ink.Min(), -150, -130);
        Assert.InRange(ink.Max(), 130, 150);
    }

    [Fact]
    public void Tags_colour_the_text_and_take_no_room()
    {
        var label = NewLabel("<b>WWWW</b><color=#00FF00>WWWW</color>");
        var plain = NewLabel("WWWWWWWW");
        Assert.Equal(plain.NaturalSize(), label.NaturalSize());
        plain.IsVisible = false;
        using var picture = SKBitmap.Decode(test.Host.Renderer.Picture(1152, 2048));
        var colours = Enumerable.Range(0, 1152).Select(x => picture.GetPixel(x, 1024)).ToList();
        Assert.Contains(SKColors.White, colours[..576]);
        Assert.DoesNotContain(SKColors.White, colours[590..]);
        Assert.Contains(SKColors.Lime, colours[590..]);
    }

    [Fact]
    public void A_letter_that_the_typeface_lacks_is_a_box()
    {
        NewLabel("\u8702").Object.Lay().Size = new(300, 100);
        using var picture = SKBitmap.Decode(test.Host.Renderer.Picture(1152, 2048));
        var ink = from x in Enumerable.Range(0, picture.Width) where picture.GetPixel(x, 1024).Red > 128 select x - 576;
        Assert.InRange(ink.Max() - ink.Min(), 10, 60);
    }
}
