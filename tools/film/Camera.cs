using SkiaSharp;

namespace FilmTool;

/// <summary>Takes pictures of the view and lays them side by side.</summary>
sealed class Camera : IDisposable
{
    const int Gap = 4, SheetWidth = 2400;

    SKSurface surface = SKSurface.Create(new SKImageInfo(720, 1280));
    readonly List<SKImage> pictures = [];
    SKRectI frame = new(0, 0, 720, 1280);
    int every, steps;

    public void Resize(int width, int height)
    {
        surface.Dispose();
        surface = SKSurface.Create(new SKImageInfo(width, height));
        frame = new(0, 0, width, height);
        Host.Current.Screen.Resize(width, height);
    }

    public void Roll(int every, SKRect? part)
    {
        (this.every, steps) = (every, 0);
        if (part is { } seen) frame = SKRectI.Intersect(SKRectI.Round(seen), frame);
    }

    public bool HasPictures => pictures.Count > 0;

    public void Shoot() => Host.Current.Step(Take);

    public void Step()
    {
        if (every > 0 && steps++ % every == 0) Shoot();
        else Host.Current.Step();
    }

    public void Save(string file)
    {
        if (!HasPictures) Shoot();
        var columns = Math.Clamp(SheetWidth / (frame.Width + Gap), 1, pictures.Count);
        var rows = (pictures.Count + columns - 1) / columns;
        using var sheet = SKSurface.Create(new SKImageInfo(columns * (frame.Width + Gap) - Gap, rows * (frame.Height + Gap) - Gap));
        sheet.Canvas.Clear(SKColors.White);
        foreach (var (i, picture) in pictures.Index())
            sheet.Canvas.DrawImage(picture, i % columns * (frame.Width + Gap), i / columns * (frame.Height + Gap), SKSamplingOptions.Default);
        using var image = sheet.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
        Console.WriteLine($"{file} is drawn.");
    }

    public void Dispose()
    {
        pictures.ForEach(static picture => picture.Dispose());
        surface.Dispose();
    }

    void Take()
    {
        Host.Current.Renderer.Draw(surface.Canvas);
        pictures.Add(surface.Snapshot(frame));
    }
}
