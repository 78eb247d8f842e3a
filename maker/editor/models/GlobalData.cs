namespace Redactor;

/// <summary>What the editor calls the kinds of elements.</summary>
public sealed class GlobalData
{
    static readonly Dictionary<ElementType, string> Elements = new()
    {
        [ElementType.Simple] = "Sweet",
        [ElementType.AreaBomb] = "Area bomb",
        [ElementType.ColorBomb] = "Color bomb",
        [ElementType.RowBomb] = "Row bomb",
        [ElementType.ColumnBomb] = "Column bomb",
        [ElementType.FlyBomb] = "Fly bomb",
        [ElementType.SuperBomb] = "Super bomb",
        [ElementType.SpinShooter] = "Pinwheel",
        [ElementType.Form] = "Mould",
        [ElementType.SimpleBlocker] = "Wax",
        [ElementType.MovableBlocker] = "Nut",
        [ElementType.WakeUpBlocker] = "Sleeper",
        [ElementType.SideVulnerable] = "Snail",
        [ElementType.SpreadingBlocker] = "Bramble",
        [ElementType.AlternativeSpreadingBlocker] = "Mushroom",
        [ElementType.GainerBlocker] = "Candle",
        [ElementType.ElementsBasketBlocker] = "Biscuit box",
        [ElementType.Lighter] = "Lamp",
        [ElementType.StaticSpinShooter] = "Cannon",
        [ElementType.BlockerLock] = "Lock",
        [ElementType.Jelly] = "Honey",
        [ElementType.BackCollectable] = "Treasure",
        [ElementType.DropDown] = "Jar",
        [ElementType.DropDownFloated] = "Balloon",
        [ElementType.DropDownColumnBasket] = "Basket at a column's end",
        [ElementType.DropDownFieldBasket] = "Basket in the grass",
        [ElementType.DropDownThroughBasket] = "Wicker ring",
        [ElementType.Random] = "Surprise",
        [ElementType.Clean] = "Clean the cell",
        [ElementType.Impassable] = "Hole",
        [ElementType.Passable] = "Gap that sweets fall through",
        [ElementType.Faucet] = "Tap that sweets come from",
        [ElementType.Gravitation] = "Sweets fall this way here",
    };

    /// <summary>What a random element may become.</summary>
    public IReadOnlyList<ElementType> Advanced { get; } =
        [ElementType.RowBomb, ElementType.ColumnBomb, ElementType.AreaBomb, ElementType.FlyBomb, ElementType.ColorBomb, ElementType.SuperBomb];

    /// <summary>A kind without a name of its own is called as in the code.</summary>
    public string GetLabel(ElementType element) =>
        Elements.GetValueOrDefault(element)
            ?? string.Concat($"{element}".Select(static (letter, i) => i > 0 && char.IsUpper(letter) ? $" {char.ToLower(letter)}" : $"{letter}"));
}
