namespace Loc.Models.Types;

/// <summary>The footprint of an element that covers several cells: width and height.</summary>
public enum ComplexElementType
{
    NULL = 0,
    ComplexElement_1x1 = 1,
    ComplexElement_1x2 = 2,
    ComplexElement_2x2 = 3,
    ComplexElement_2x3 = 4,
}
