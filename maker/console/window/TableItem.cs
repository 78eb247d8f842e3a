using SkiaSharp;

/// <summary>A row of one of the console's pages.</summary>
public class TableItem : Component
{
    Box Image => field ??= Object.GetOrAdd<Box>();

    /// <summary>What the row is painted with behind its texts.</summary>
    public SKColor Color { set => Image.Colour = value; }
}
