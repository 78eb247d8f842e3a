/// <summary>The pictures by which goals ask for pieces.</summary>
static class ElementTypeToImageDictionary
{
    /// <summary>Null for what no goal asks for.</summary>
    public static string? Find(ElementType type, int colour = 0)
    {
        // Either of them counts, and one is enough to say so.
        if (type == ElementType.LinearBombs) type = ElementType.RowBomb;
        return PieceTable.Of(type) is { } kind ? kind.GoalPicture ?? kind.Pictures.AtOrLast(kind.IsColored ? colour : LookOnBoard(type)) : null;
    }

    /// <summary>As most of them stand on this board, since players look for what they see here; a large one as the first of its kind.</summary>
    static int LookOnBoard(ElementType type)
    {
        if (App.Location?.Grid.FindElements(type) is not [var first, ..] pieces) return 0;
        if (first.Sizer is { } sizer) return Math.Max(0, (int)sizer.ComplexElementType - 1);
        return Math.Max(0, pieces.CountBy(static piece => piece.Armor?.InitialHp ?? 0).MaxBy(static look => look.Value).Key - 1);
    }
}
