namespace Redactor;

public sealed class ElementPickerPanel : BasePickerPanel<ElementPickerData>
{
    public static IReadOnlyList<ElementPickerData> Elements { get; } =
    [
        new(ElementType.Simple), new(ElementType.RowBomb), new(ElementType.ColumnBomb), new(ElementType.AreaBomb), new(ElementType.FlyBomb),
        new(ElementType.ColorBomb), new(ElementType.SuperBomb), new(ElementType.SpinShooter), new(ElementType.Form),
        new(ElementType.SimpleBlocker), new(ElementType.MovableBlocker), new(ElementType.WakeUpBlocker), new(ElementType.SideVulnerable),
        new(ElementType.SpreadingBlocker), new(ElementType.AlternativeSpreadingBlocker), new(ElementType.GainerBlocker),
        new(ElementType.ElementsBasketBlocker, Size: ComplexElementType.ComplexElement_2x2), new(ElementType.Lighter), new(ElementType.StaticSpinShooter),
        new(ElementType.BlockerLock, Layer.Blocker), new(ElementType.Jelly, Layer.Back), new(ElementType.BackCollectable, Layer.SecondBack),
        new(ElementType.DropDown), new(ElementType.DropDownFloated), new(ElementType.DropDownFieldBasket, Layer.Back),
        new(ElementType.DropDownThroughBasket, Layer.Fore),
    ];

    protected override ElementPickerData DefaultSelectedValue => Elements[0];

    protected override IEnumerable<ElementPickerData> Values => Elements;

    protected override bool IsPanelActive(ElementType type) => true;

    protected override ElementTool CorrectToolForItem(ElementTool? tool, ElementPickerData value) =>
        tool?.Type == value.ElementType ? tool : new(value.ElementType) { Size = value.Size };
}
