namespace Loc.View.Elements.Controllers;

/// <summary>Lets the piece fall.</summary>
public sealed class Graviton : ElementContextBehaviour
{
    /// <summary>The piece before on this object may have gone from under a chain.</summary>
    public override void OnAdd()
    {
        base.OnAdd();
        Element.Graviton = this;
    }

    /// <summary>Slides the piece one step down its gravity and aside, when nothing else would fill that cell.</summary>
    /// <param name="way">The way that the piece has made in this fall so far.</param>
    public bool DownStairs(Point destination, MoveWay? way)
    {
        var gravity = Loc.GravityController[Element.Point];
        if (destination != Element.Point + gravity.LeftDiagonal && destination != Element.Point + gravity.RightDiagonal) return false;
        return !ForbiddenDownStairs(destination, way) && GotoPoint(destination);
    }

    /// <summary>True when the piece has been at that height of the path before, or another piece would fall straight into the cell.</summary>
    public bool ForbiddenDownStairs(Point pos, MoveWay? way)
    {
        var navigation = Loc.GridNavigation;
        if (navigation.GetNaviPosition(pos) is not { } target) return true;
        for (var i = 0; i < way?.Count; i++)
            if (navigation.GetNaviPosition(way[i].Position) is { } passed && passed.Component == target.Component && target.Index >= passed.Index)
                return true;
        var previous = navigation.FindPreviousPoint(pos);
        return Loc.Grid.Exist(previous) && Loc.Grid[previous]?.Graviton != null;
    }

    public bool GotoPoint(Point to)
    {
        if (!Empty(to)) return false;
        Move(Element.Point, to);
        return true;
    }

    bool Empty(Point p) => Loc.Grid.Exist(p) && Loc.Grid[p] == null;

    void Move(Point from, Point to)
    {
        Loc.Grid[from] = null;
        Loc.Grid[to] = Element;
    }
}
