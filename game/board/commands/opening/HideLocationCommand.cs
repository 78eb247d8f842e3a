namespace Loc.Commands;

/// <summary>Makes the new board vanish, so that it can pop up before the player's eyes.</summary>
public sealed class HideLocationCommand : LocContext, ICommand
{
    /// <summary>Almost nothing, so that what hangs on a piece still knows where it is.</summary>
    const float Tiny = .001f;

    public IEnumerator<Wait> Execute()
    {
        var scales = Loc.View.Scales;
        foreach (var cell in Loc.View.BackCellsGrid.Cells)
        {
            scales.Hide(cell.Object, 0);
            cell.SetEdgesAlpha(0);
        }
        foreach (var element in Loc.Grid.GetAllElements()) scales.Hide(element.Object, Tiny);
        foreach (var decor in Loc.View.DecorGrid.Elements) scales.Hide(decor.Object, Tiny);
        yield break;
    }
}
