using SkiaSharp;

namespace Engine;

/// <summary>Something drawn aside, which reaches the canvas when this ends.</summary>
public readonly struct Veil(SKCanvas canvas, int saves) : IDisposable
{
    public void Dispose() => canvas.RestoreToCount(saves);
}
