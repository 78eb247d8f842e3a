namespace Redactor;

/// <summary>The cells that an element covers: to the right of its first cell and below it.</summary>
readonly record struct Footprint(int Left, int Top, int Width, int Height)
{
    public static Footprint Of(Point first, ComplexElementType size, Directions direction)
    {
        var cells = ComplexElementHelper.SizeOfComplexElement(size, direction, ignoreRotetion: false);
        return new(first.X, first.Y, cells.X, cells.Y);
    }

    public static Footprint Of(Point first, LayerConfigData data) => Of(first, data.ComplexElementType, data.Direction);

    public IEnumerable<Point> Cells
    {
        get
        {
            for (var x = Left; x < Left + Width; x++)
                for (var y = Top; y < Top + Height; y++) yield return new(x, y);
        }
    }

    public bool Contains(Point point) => Meets(new(point.X, point.Y, 1, 1));

    public bool Meets(Footprint other) =>
        Left < other.Left + other.Width && other.Left < Left + Width && Top < other.Top + other.Height && other.Top < Top + Height;
}
