using SkiaSharp;

namespace Desktop;

/// <summary>What the pictures are drawn on before the window shows them.</summary>
abstract class Surface : IDisposable
{
    /// <summary>Gives an empty picture of the window's present size in pixels.</summary>
    public abstract SKCanvas Begin(int width, int height);

    /// <summary>Brings the picture into the window; may wait for the display.</summary>
    public abstract void Show();

    public abstract void Dispose();
}
