namespace Redactor.Restrictions;

/// <summary>Few colours on a large field leave hardly any start without a match, and then cascades without end.</summary>
public sealed class ColorCountRestriction() : SimpleRestriction("Too few colors for so large a field")
{
    const int FewColors = 4, LargeField = 90;

    protected override bool Check() =>
        LevelData.Colors.EnabledColors.Count(static enabled => enabled) > FewColors || Grid.Cells.Count(static cell => cell.Type == CellType.Normal) < LargeField;
}
