using System.Text;
using ContentBuilder.Levels;

namespace Tests;

/// <summary>
/// Boards as text, one cell a word, the top row first, in the signs of the level files.
/// <para>Sweets are their colour: <c>r g o p y b t</c> for red, green, orange, pink, yellow, blue and turquoise. Behind the colour stands
/// what else they are: <c>r-</c> and <c>r|</c> are the bombs that clear a row or a column, <c>r*</c> an area bomb, <c>r^</c> a fly bomb,
/// <c>r%</c> a spin shooter, <c>r=</c> a form.</para>
/// <para>Other pieces are a capital letter or sign (see <see cref="Signs"/>), with their hit points behind when these are not 1: <c>S3</c>.</para>
/// <para>What else lies in the cell follows after a plus: <c>r+J2+K</c> is a red sweet on a jelly of two, under a lock.
/// <c>.</c> is an empty cell, <c>#</c> a hole, <c>:</c> a passable cell, <c>!</c> a faucet; <c>?</c> expects anything.</para>
/// </summary>
static class BoardDrawing
{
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
        var cell = new CellConfigData
        {
            Type = word switch { "#" => CellType.Impassable, ":" => CellType.Passable, "!" => CellType.Faucet, _ => CellType.Normal },
        };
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
        if (Signs.Colors.IndexOf(part[0]) is >= 0 and var color)
        {
            var kind = part.Length == 1 ? ElementType.Simple : Signs.Colored.Single(sign => sign.Mark == part[1]).Type;
            return (Layer.Match, new() { Color = (byte)color, Element = kind });
        }
        var (_, type, layer) = Signs.Others.Single(kind => kind.Mark == part[0]);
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
            return Signs.Colors[colorizer.Color] + (
                element.Type == ElementType.Simple ? "" : $"{Signs.Colored.Single(kind => kind.Type == element.Type).Mark}");
        var mark = Signs.Others.First(kind => kind.Type == element.Type && kind.Layer == element.Point.Layer).Mark;
        return element.Armor?.Hp is > 1 and var hp ? $"{mark}{hp}" : $"{mark}";
    }

    public static string Align(IEnumerable<string[]> rows)
    {
        var text = new StringBuilder();
        foreach (var row in rows) text.AppendLine(string.Join(' ', row.Select(word => word.PadRight(2))).TrimEnd());
        return text.ToString();
    }
}
