using FilmTool;
using SkiaSharp;
using Tests.Shell;

namespace Tests.Road;

/// <summary>A window that is drawn anew only where it has changed looks like one that is drawn whole.</summary>
public sealed class RedrawTests
{
    const int Width = 400, Height = 300, StepsPerSight = 40;

    [Fact]
    public void Not_one_pixel_differs_from_a_whole_drawing()
    {
        using var run = new GameRun();
        using var window = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var whole = new SKBitmap(window.Info);
        using var kept = new KeptPicture(window.Info, window.GetPixels(), window.RowBytes);
        using var anew = new KeptPicture(whole.Info, whole.GetPixels(), whole.RowBytes);
        using var notes = new SKPictureRecorder();
        var changes = new Changes();
        foreach (var sight in new Tour(LanguagesList.Eng).Go())
        {
            run.Test.Host.Screen.Resize(Width, Height);
            for (var i = 0; i < StepsPerSight; i++)
            {
                run.Test.Host.Step(() => run.Test.Host.Renderer.Draw(notes.BeginRecording(new(0, 0, Width, Height), useRTree: true), changes));
                using var picture = notes.EndRecording();
                kept.Play(picture, changes.Areas);
                anew.Play(picture, [new(0, 0, Width, Height)]);
                Assert.True(window.GetPixelSpan().SequenceEqual(whole.GetPixelSpan()), $"{sight}, picture {i}");
            }
            if (sight is "map" or "level") Assert.InRange(changes.Areas.Sum(static area => area.Width * area.Height), 0, Width * Height / 5);
        }
    }
}
