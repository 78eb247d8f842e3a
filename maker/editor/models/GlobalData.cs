namespace Redactor;

/// <summary>What the editor calls the kinds of elements.</summary>
public sealed class GlobalData
{
    static readonly Dictionary<ElementType, string> Elements = new()
    {
        [ElementType.AreaBomb] = "Area bomb",
        [ElementType.ColorBomb] = "Color bomb",
        [ElementType.RowBomb] = "Row bomb",
        [ElementType.ColumnBomb] = "Column bomb",
        [ElementType.FlyBomb] = "Fly bomb",
        [ElementType.SuperBomb] = "Super bomb",
    };

    /// <summary>What a random element may become.</summary>
    public IReadOnlyList<ElementType> Advanced { get; } =
        [ElementType.RowBomb, ElementType.ColumnBomb, ElementType.AreaBomb, ElementType.FlyBomb, ElementType.ColorBomb, ElementType.SuperBomb];

    public string GetLabel(ElementType element) => Elements.GetValueOrDefault(element, "");
}
