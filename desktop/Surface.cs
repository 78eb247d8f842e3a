using Engine;

namespace Desktop;

/// <summary>What the pictures are drawn on before the window shows them.</summary>
abstract class Surface : IDisposable
{
    /// <summary>Draws a picture of the window's present size in pixels.</summary>
    public abstract void Draw(Renderer renderer, int width, int height);

    /// <summary>The system has forgotten what the window showed.</summary>
    public bool IsLost { get; set; }

    /// <summary>Brings the picture into the window; may wait for the display.</summary>
    public abstract void Show();

    public abstract void Dispose();
}
