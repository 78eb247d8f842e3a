namespace Loc.Models.Types;

/// <summary>The families of element kinds.</summary>
public static class ElementTypeMap
{
    public static bool IsBomb(ElementType type) => type is
        ElementType.AreaBomb or ElementType.ColorBomb or ElementType.RowBomb or ElementType.FlyBomb or ElementType.SuperBomb or ElementType.ColumnBomb;

    public static bool IsDropDown(ElementType type) => type is ElementType.DropDown or ElementType.DropDownFloated;

    public static bool IsStaticElement(ElementType type) => type == ElementType.Lighter;

    public static bool IsStatic(ElementType type) => type is
        ElementType.SideVulnerable or ElementType.SimpleBlocker or ElementType.WakeUpBlocker or ElementType.Jelly;
}
