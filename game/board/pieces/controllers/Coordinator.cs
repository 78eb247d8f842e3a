namespace Loc.View.Elements.Controllers;

/// <summary>Knows the cells that a large piece covers besides its own, and clears them when the piece goes.</summary>
public sealed class Coordinator : ElementContextBehaviour
{
    readonly List<Point> subordinatePoints = [];

    public bool ContainPoint(Point point) => subordinatePoints.Contains(point);

    public void AddPoint(Point point) => subordinatePoints.Add(point);

    public override void OnRemove()
    {
        base.OnRemove();
        foreach (var point in subordinatePoints)
            Loc.Grid[point]?.Armor?.Hit(Element.Type, HitType.ForceKill);
        subordinatePoints.Clear();
    }
}
