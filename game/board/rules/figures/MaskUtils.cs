namespace Loc.Core.Matching;

public static class MaskUtils
{
    public static bool[,] IntMatrixToMask(int[,] matrix)
    {
        var mask = new bool[matrix.GetLength(0), matrix.GetLength(1)];
        for (var x = 0; x < mask.GetLength(0); x++)
            for (var y = 0; y < mask.GetLength(1); y++) mask[x, y] = matrix[x, y] == 1;
        return mask;
    }

    /// <summary>A quarter turn counter-clockwise on the board, whose rows are counted upward.</summary>
    public static bool[,] Rotate90(bool[,] mask)
    {
        var (sizeX, sizeY) = (mask.GetLength(0), mask.GetLength(1));
        var turned = new bool[sizeY, sizeX];
        for (var x = 0; x < sizeY; x++)
            for (var y = 0; y < sizeX; y++) turned[x, y] = mask[y, sizeY - 1 - x];
        return turned;
    }
}
