namespace Loc.Commands;

/// <summary>Gives every piece that moves by itself its turn.</summary>
public sealed class MoveElementsCommand : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        foreach (var path in Loc.GridNavigation.Components)
            for (var i = path.Points.Count - 1; i >= 0; i--) Loc.Grid[path.Points[i]]?.Mover?.Move();
        yield break;
    }
}
