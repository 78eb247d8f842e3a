using SkiaSharp;

namespace LevelTool;

/// <summary>Draws the boards of a place side by side, a wave of twelve in each row.</summary>
static class Sheet
{
    const int Columns = 12, Size = 260, Caption = 44, Height = 1280, Width = 720;

    public static int Run(List<LevelFile> levels, Order order)
    {
        Directory.CreateDirectory(order.Out);
        Parallel.ForEach(levels.GroupBy(static level => level.Place), new() { MaxDegreeOfParallelism = order.Cores }, place =>
        {
            using var host = new Host(order.Seed);
            var content = new Content();
            var (columns, rows) = (Math.Min(Columns, place.Count()), (place.Count() + Columns - 1) / Columns);
            using var surface = SKSurface.Create(new SKImageInfo(columns * Size, rows * (Size + Caption)));
            surface.Canvas.Clear(new(0xFF4A3B63));
            foreach (var (i, level) in place.Index())
                Draw(surface.Canvas, level, content, i % Columns * Size, i / Columns * (Size + Caption));
            using var image = surface.Snapshot();
            using var data = image.Encode(SKEncodedImageFormat.Png, 100);
            var file = Path.Combine(order.Out, $"place-{place.Key}.png");
            File.WriteAllBytes(file, data.ToArray());
            Console.WriteLine(file);
        });
        return 0;
    }

    static void Draw(SKCanvas canvas, LevelFile level, Content content, float x, float y)
    {
        using var picture = SKBitmap.Decode(Photograph(level, content));
        // The board fills the view's width, in the middle of its height. Baskets hang out below.
        const int Room = Size - 8, Edge = 30;
        var board = SKRect.Create(0, (Height - Width) / 2 - Edge, Width, Width + 2 * Edge);
        const float Shown = (float)Room * Width / (Width + 2 * Edge);
        canvas.DrawBitmap(picture, board, SKRect.Create(x + (Size - Shown) / 2, y + Caption, Shown, Room),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 15);
        canvas.DrawText($"{level.Number}   {level.Target} %   {level.Config.Goals.Moves} moves", x + 10, y + 20, SKTextAlign.Left, font, paint);
        font.Size = 10;
        canvas.DrawText(level.Idea[..font.BreakText(level.Idea, Size - 20)], x + 10, y + 36, SKTextAlign.Left, font, paint);
    }

    static byte[] Photograph(LevelFile level, Content content)
    {
        Loc.Bot.LevelStart.Build(level.Config, simulation: true, content);
        return Host.Current.Renderer.Picture(Width, Height);
    }
}
