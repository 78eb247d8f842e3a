namespace Redactor.Restrictions;

/// <summary>Which colours, hit points, directions and sizes each kind of element may be given.</summary>
public static class PickerLimitations
{
    public static IReadOnlyDictionary<ElementType, Directions[]> ElementDirections { get; } = new Dictionary<ElementType, Directions[]>
    {
        [ElementType.SideVulnerable] = [Directions.Up, Directions.Down, Directions.Left, Directions.Right],
        [ElementType.BackCollectable] = [Directions.Up, Directions.Left, Directions.Right],
        [ElementType.SpinShooter] = [Directions.Up, Directions.Down, Directions.Left, Directions.Right],
        [ElementType.StaticSpinShooter] = [Directions.Up, Directions.Down, Directions.Left, Directions.Right],
    };

    public static IReadOnlyDictionary<ElementType, int> ElementMaxCounts { get; } = new Dictionary<ElementType, int>
    {
        [ElementType.SimpleBlocker] = 3,
        [ElementType.BlockerLock] = 2,
        [ElementType.Jelly] = 2,
        [ElementType.StaticSpinShooter] = 8,
    };

    public static IReadOnlyList<ElementType> ColoredElements { get; } =
        [.. PieceTable.All.Where(static kind => kind.IsColored).Select(static kind => kind.Type)];

    public static IReadOnlyDictionary<ElementType, ComplexElementType[]> ElementSizes { get; } = new Dictionary<ElementType, ComplexElementType[]>
    {
        [ElementType.BackCollectable] =
        [
            ComplexElementType.ComplexElement_1x1, ComplexElementType.ComplexElement_1x2, ComplexElementType.ComplexElement_2x2,
            ComplexElementType.ComplexElement_2x3,
        ],
    };
}
