namespace Loc.Models.Config;

/// <summary>Two element kinds that are swapped, in order: the key of the table of bomb combinations.</summary>
public readonly record struct SwipePair(ElementType Element1, ElementType Element2)
{
    /// <summary>True for the same two kinds in either order.</summary>
    [Spare] public bool IsEqual(ElementType element1, ElementType element2) =>
        (Element1, Element2) == (element1, element2) || (Element1, Element2) == (element2, element1);

    public SwipePair Switch() => new(Element2, Element1);
}
