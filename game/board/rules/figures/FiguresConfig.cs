using System.Runtime.InteropServices;

namespace Loc.Core.Matching;

/// <summary>
/// The forms that pieces of one colour must cover to go, strongest first, and the bomb that each leaves.
/// A matrix is written column by column, each from the bottom up.
/// </summary>
public sealed class FiguresConfig
{
    static readonly int[,] line3 = { { 1, 1, 1 } };
    static readonly int[,] line4 = { { 1, 1, 1, 1 } };
    static readonly int[,] line5 = { { 1, 1, 1, 1, 1 } };
    static readonly int[,] square = { { 1, 1 }, { 1, 1 } };
    static readonly int[,] cross = { { 0, 1, 0 }, { 1, 1, 1 }, { 0, 1, 0 } };
    static readonly int[,] l5 = { { 1, 0, 0 }, { 1, 0, 0 }, { 1, 1, 1 } };
    static readonly int[,] t5 = { { 1, 1, 1 }, { 0, 1, 0 }, { 0, 1, 0 } };

    readonly List<Figure> list = [], complexFigures = [];
    readonly List<Figure>[] byType = new List<Figure>[Enum.GetValues<FigureType>().Length];

    [Spare] public IReadOnlyList<Figure> List => list;

    /// <summary>The figures that leave a bomb of their own and are looked for before squares and lines of three.</summary>
    public ReadOnlySpan<Figure> ComplexFigures => CollectionsMarshal.AsSpan(complexFigures);

    public FiguresConfig()
    {
        Add(FigureType.Line5, line5, ElementType.ColorBomb, ElementType.ColorBomb);
        Add(FigureType.Cross, cross, ElementType.AreaBomb, ElementType.ColorBomb);
        Add(FigureType.T5, t5, ElementType.AreaBomb, ElementType.ColorBomb);
        Add(FigureType.L5, l5, ElementType.AreaBomb, ElementType.ColorBomb);
        Add(FigureType.Line4, line4, ElementType.RowBomb, ElementType.AreaBomb);
        Add(FigureType.Square, square, ElementType.FlyBomb, ElementType.FlyBomb);
        Add(FigureType.Line3, line3, ElementType.Null, ElementType.RowBomb);
    }

    /// <summary>The four rotations of a type, in order.</summary>
    public ReadOnlySpan<Figure> GetFiguresByType(FigureType type) => CollectionsMarshal.AsSpan(byType[(int)type]);

    void Add(FigureType type, int[,] matrix, ElementType spawn, ElementType superModeSpawn)
    {
        var mask = MaskUtils.IntMatrixToMask(matrix);
        var rotations = byType[(int)type] = [];
        foreach (var rotation in Enum.GetValues<FigureRotation>())
        {
            var data = new FigureData(type, spawn, superModeSpawn, rotation);
            rotations.Add(new(data, mask));
            if (type is not (FigureType.Line3 or FigureType.Square)) complexFigures.Add(new(data, mask));
            mask = MaskUtils.Rotate90(mask);
        }
        list.AddRange(rotations);
    }
}
