namespace Engine;

/// <summary>Something drawn aside, which reaches the canvas when this ends.</summary>
public readonly struct Veil(Brush brush, int saves, int surroundings) : IDisposable
{
    public void Dispose()
    {
        brush.Canvas.RestoreToCount(saves);
        brush.Surroundings = surroundings;
    }
}
