namespace Loc.Models.Types;

public static class ComplexElementHelper
{
    /// <summary>Width and height in cells; an element that faces sideways lies on its side, unless its rotation is ignored.</summary>
    public static Point SizeOfComplexElement(ComplexElementType complexType, Directions direction, bool ignoreRotetion)
    {
        var size = complexType switch
        {
            ComplexElementType.ComplexElement_1x2 => new(1, 2),
            ComplexElementType.ComplexElement_2x2 => new(2, 2),
            ComplexElementType.ComplexElement_2x3 => new(2, 3),
            _ => new Point(1, 1),
        };
        return !ignoreRotetion && direction is Directions.Right or Directions.Left ? size.Swap() : size;
    }
}
