namespace Loc.Models.Types;

/// <summary>The families of element kinds.</summary>
public static class ElementTypeMap
{
    public static bool IsBomb(ElementType type) => PieceTable.Of(type) is BombKind;

    public static bool IsDropDown(ElementType type) => PieceTable.Of(type) is TreasureKind;

    public static bool IsBasket(ElementType type) => PieceTable.Of(type) is BasketKind;

    public static bool IsStaticElement(ElementType type) => type == ElementType.Lighter;

    [Spare] public static bool IsStatic(ElementType type) => type is
        ElementType.SideVulnerable or ElementType.SimpleBlocker or ElementType.WakeUpBlocker or ElementType.Jelly;
}
