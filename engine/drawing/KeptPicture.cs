using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture in memory that is drawn anew only where it has changed, tile by tile. A tile is always drawn whole: cut elsewhere, the smooth
/// edges of shapes would be rounded differently, and a window that has been mended often would differ from a new one.
/// </summary>
public sealed class KeptPicture : IDisposable
{
    const int Columns = 8, Rows = 16, Cores = 8;

    /// <summary>So few tiles are drawn sooner than the other cores are awake.</summary>
    const int Few = 48;

    readonly SKSurface[] surfaces = new SKSurface[Cores];
    readonly List<SKRectI> tiles = [], changed = [];

    /// <param name="pixels">Memory for as many rows of so many bytes as the picture is high, which must last as long as this.</param>
    public KeptPicture(nint pixels, int bytesInRow, int width, int height)
    {
        for (var i = 0; i < Cores; i++) surfaces[i] = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul), pixels, bytesInRow);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
                tiles.Add(new(column * width / Columns, row * height / Rows, (column + 1) * width / Columns, (row + 1) * height / Rows));
    }

    /// <summary>Draws a picture that differs from the last one within these areas.</summary>
    public void Play(SKPicture picture, IReadOnlyList<SKRectI> areas)
    {
        changed.Clear();
        foreach (var tile in tiles)
            foreach (var area in areas)
                if (tile.IntersectsWith(area))
                {
                    changed.Add(tile);
                    break;
                }
        if (changed.Count <= Few) Play(picture, 0, 1);
        else
        {
            var others = new Task[Cores - 1];
            for (var core = 1; core < Cores; core++)
            {
                var place = core;
                others[core - 1] = Task.Run(() => Play(picture, place, Cores));
            }
            Play(picture, 0, Cores);
            Task.WaitAll(others);
        }
    }

    public void Dispose()
    {
        foreach (var surface in surfaces) surface.Dispose();
    }

    /// <summary>The cores take turns, since what is costly lies together.</summary>
    void Play(SKPicture picture, int core, int cores)
    {
        var canvas = surfaces[core].Canvas;
        for (var i = core; i < changed.Count; i += cores)
        {
            canvas.Save();
            canvas.ClipRect(changed[i]);
            canvas.DrawPicture(picture);
            canvas.Restore();
        }
    }
}
