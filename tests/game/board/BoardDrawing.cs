using System.Text;

namespace Tests;

/// <summary>
/// Boards as text, one cell a word, the top row first.
/// <para>Sweets are their colour: <c>r g o p y b t</c> for red, green, orange, pink, yellow, blue and turquoise. Behind the colour stands
/// what else they are: <c>r-</c> and <c>r|</c> are the bombs that clear a row or a column, <c>r*</c> an area bomb, <c>r^</c> a fly bomb,
/// <c>r%</c> a spin shooter, <c>r=</c> a form.</para>
/// <para>Other pieces are a capital letter or sign (see <see cref="Kinds"/>), with their hit points behind when these are not 1: <c>S3</c>.</para>
/// <para>What else lies in the cell follows after a plus: <c>r+J2+K</c> is a red sweet on a jelly of two, under a lock.
/// <c>.</c> is an empty cell, <c>#</c> a hole, <c>:</c> a passable cell, <c>!</c> a faucet; <c>?</c> expects anything.</para>
/// </summary>
static class BoardDrawing
{
    public const string Colors = "rgopybt";

    static readonly (char Mark, ElementType Type)[] ColoredKinds =
    [
        ('-', ElementType.RowBomb), ('|', ElementType.ColumnBomb), ('*', ElementType.AreaBomb), ('^', ElementType.FlyBomb),
        ('%', ElementType.SpinShooter), ('=', ElementType.Form),
    ];

    static readonly (char Mark, ElementType Type, Layer Layer)[] Kinds =
    [
        ('@', ElementType.ColorBomb, Layer.Match),
        ('X', ElementType.SuperBomb, Layer.Match),
        ('S', ElementType.SimpleBlocker, Layer.Match),
        ('M', ElementType.MovableBlocker, Layer.Match),
        ('W', ElementType.WakeUpBlocker, Layer.Match),
        ('V', ElementType.SideVulnerable, Layer.Match),
        ('P', ElementType.SpreadingBlocker, Layer.Match),
        ('A', ElementType.AlternativeSpreadingBlocker, Layer.Match),
        ('G', ElementType.GainerBlocker, Layer.Match),
        ('E', ElementType.ElementsBasketBlocker, Layer.Match),
        ('e', ElementType.BaseSubordinate, Layer.Match),
        ('L', ElementType.Lighter, Layer.Match),
        ('C', ElementType.StaticSpinShooter, Layer.Match),
        ('D', ElementType.DropDown, Layer.Match),
        ('O', ElementType.DropDownFloated, Layer.Match),
        ('J', ElementType.Jelly, Layer.Back),
        ('F', ElementType.DropDownFieldBasket, Layer.Back),
        ('N', ElementType.DropDownColumnBasket, Layer.Fore),
        ('T', ElementType.DropDownThroughBasket, Layer.Fore),
        ('K', ElementType.BlockerLock, Layer.Blocker),
        ('I', ElementType.BackCollectable, Layer.SecondBack),
        ('i', ElementType.BaseSubordinate, Layer.SecondBack),
    ];

    public static string[][] Words(string drawing) =>
        [.. drawing.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    /// <summary>The description of one cell. A piece that takes several cells is drawn with small letters in those that are not its first.</summary>
    public static CellConfigData ReadCell(string[][] words, int x, int row)
    {
        var cell = ReadCell(words[row][x]);
        var large = cell.Layers.Values.FirstOrDefault(data => data.Element is ElementType.ElementsBasketBlocker or ElementType.BackCollectable);
        if (large == null) return cell;
        var mark = large.Element == ElementType.ElementsBasketBlocker ? 'e' : 'i';
        var (width, height) = (1, 1);
        while (x + width < words[row].Length && words[row][x + width].Contains(mark)) width++;
        while (row + height < words.Length && words[row + height][x].Contains(mark)) height++;
        large.ComplexElementType = (width, height) switch
        {
            (1, 2) => ComplexElementType.ComplexElement_1x2,
            (2, 2) => ComplexElementType.ComplexElement_2x2,
            (2, 3) => ComplexElementType.ComplexElement_2x3,
            _ => ComplexElementType.ComplexElement_1x1,
        };
        return cell;
    }

    static CellConfigData ReadCell(string word)
    {
        var cell = new CellConfigData { Type = word switch { "#" => CellType.Impassable, ":" => CellType.Passable, "!" => CellType.Faucet, _ => CellType.Normal } };
        if (cell.Type == CellType.Normal && word != ".")
            foreach (var part in word.Split('+'))
            {
                if (part is "e" or "i") continue;
                var (layer, data) = ReadPart(part);
                cell.Layers[layer] = data;
            }
        return cell;
    }

    static (Layer, LayerConfigData) ReadPart(string part)
    {
        if (Colors.IndexOf(part[0]) is >= 0 and var color)
            return (Layer.Match, new() { Color = (byte)color, Element = part.Length == 1 ? ElementType.Simple : ColoredKinds.Single(kind => kind.Mark == part[1]).Type });
        var (_, type, layer) = Kinds.Single(kind => kind.Mark == part[0]);
        return (layer, new() { Element = type, Hp = part.Length == 1 ? 1 : int.Parse(part[1..]) });
    }

    public static string WriteCell(LocationGrid grid, int x, int y)
    {
        if (grid.IsEmpty(new(x, y))) return grid[x, y, Layer.Back]?.Type == ElementType.Faucet ? "!" : "#";
        var parts = grid.GetAllElementsAtXY(new(x, y)).Where(element => element.Point.Layer != Layer.Gravity)
            .OrderBy(element => element.Point.Layer != Layer.Match).Select(WriteElement).ToList();
        return parts.Count == 0 ? "." : string.Join('+', parts);
    }

    static string WriteElement(Element element)
    {
        if (element.Colorizer is { } colorizer)
            return Colors[colorizer.Color] + (element.Type == ElementType.Simple ? "" : $"{ColoredKinds.Single(kind => kind.Type == element.Type).Mark}");
        var mark = Kinds.First(kind => kind.Type == element.Type && kind.Layer == element.Point.Layer).Mark;
        return element.Armor?.Hp is > 1 and var hp ? $"{mark}{hp}" : $"{mark}";
    }

    public static string Align(IEnumerable<string[]> rows)
    {
        var text = new StringBuilder();
        foreach (var row in rows) text.AppendLine(string.Join(' ', row.Select(word => word.PadRight(2))).TrimEnd());
        return text.ToString();
    }
}
