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
    int taken;

    /// <param name="pixels">Memory for as many rows of so many bytes as the picture is high, which must last as long as this.</param>
    public KeptPicture(SKImageInfo picture, nint pixels, int bytesInRow)
    {
        for (var i = 0; i < Cores; i++) surfaces[i] = SKSurface.Create(picture, pixels, bytesInRow);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
                tiles.Add(new(
                    column * picture.Width / Columns, row * picture.Height / Rows,
                    (column + 1) * picture.Width / Columns, (row + 1) * picture.Height / Rows));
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
        taken = 0;
        var others = new Task[changed.Count <= Few ? 0 : Cores - 1];
        for (var i = 0; i < others.Length; i++)
        {
            var canvas = surfaces[i + 1].Canvas;
            others[i] = Task.Run(() => Play(picture, canvas));
        }
        Play(picture, surfaces[0].Canvas);
        Task.WaitAll(others);
    }

    public void Dispose()
    {
        foreach (var surface in surfaces) surface.Dispose();
    }

    /// <summary>Each core takes the next tiles when it is done with its last: neighbours share memory, and what is costly lies together.</summary>
    void Play(SKPicture picture, SKCanvas canvas)
    {
        for (int next; (next = Interlocked.Add(ref taken, Columns) - Columns) < changed.Count;)
            for (var i = next; i < Math.Min(next + Columns, changed.Count); i++)
            {
                canvas.Save();
                canvas.ClipRect(changed[i]);
                canvas.DrawPicture(picture);
                canvas.Restore();
            }
    }
}
