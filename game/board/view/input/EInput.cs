namespace Loc.View.Elements;

/// <summary>Decides what a touch of the piece means. While it is not enabled, every touch is ignored.</summary>
public class EInput : ElementContextBehaviour
{
    /// <summary>False for a piece that can't be swapped.</summary>
    public bool swipeEnabled { get; set; } = true;

    /// <summary>Where a tutorial restricts the move: the only cells that a swipe may go to.</summary>
    public List<Point>? movePoints { get; set; }

    /// <summary>The armed booster may be used on this piece.</summary>
    public bool CanUseBooster =>
        Element.Armor is not ({ IsDestroyed: true } or { IsLocked: true }) && GetMasterInput()?.AcceptBooster(Loc.Model.SelectedBooster) == true;

    public virtual bool AcceptBooster(BoosterType booster) => booster != BoosterType.ColorBooster || Element.Colorizer != null;

    public override void OnAdd()
    {
        base.OnAdd();
        (movePoints, Enabled) = (null, true);
    }

    /// <summary>A cell of a larger piece leaves the answer to the piece as a whole.</summary>
    public EInput? GetMasterInput()
    {
        if (Element.Type != ElementType.BaseSubordinate) return this;
        for (var layer = Layer.SecondBack; layer <= Layer.Match; layer++)
            foreach (var point in Loc.Grid.GetEnumerable(layer))
                if (Loc.Grid[point] is { Coordinator: { } coordinator } master && coordinator.ContainPoint(Element.Point)) return master.Input;
        return null;
    }
}
