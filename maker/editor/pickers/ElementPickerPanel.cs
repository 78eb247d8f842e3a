namespace Redactor;

public sealed class ElementPickerPanel : BasePickerPanel<ElementPickerData>
{
    /// <summary>All kinds that a designer places, except those that have a tool of their own.</summary>
    public static IReadOnlyList<ElementPickerData> Elements { get; } =
        [.. PieceTable.All.Where(static kind => !kind.IsPlacedByGame && !HasTool(kind.Type)).Select(MakeData)];

    protected override ElementPickerData DefaultSelectedValue => Elements[0];

    protected override IEnumerable<ElementPickerData> Values => Elements;

    protected override ElementTool CorrectToolForItem(ElementTool? tool, ElementPickerData value) =>
        tool?.Type == value.ElementType ? tool : new(value.ElementType) { Size = value.Size };

    static bool HasTool(ElementType type) => type is ElementType.Gravitation or ElementType.DropDownColumnBasket;

    static ElementPickerData MakeData(PieceKind kind) => new(
        kind.Type, kind.Layer, kind.Type == ElementType.ElementsBasketBlocker ? ComplexElementType.ComplexElement_2x2 : ComplexElementType.NULL);
}
