namespace Loc.View;

/// <summary>Lies behind the piece that the player swaps, follows it, and shows whether the swap is good.</summary>
public sealed class CellSelectedShadow : LocContextBehaviour
{
    Sprite sprite = null!;
    Element? element;

    /// <param name="point">The cell of the piece, or null to hide the shadow.</param>
    public void SetTarget(Point? point, bool isCorrect)
    {
        element = point is { } cell ? Loc.Grid[cell] : null;
        Object.IsOn = element != null;
        if (element == null) return;
        sprite.Name = isCorrect ? "specials/swap-good" : "specials/swap-bad";
        Follow();
    }

    protected override void OnCreated()
    {
        sprite = Object.Add<Sprite>();
        sprite.Order = SortingHelper.GetSortingOrder(Layer.Match, -1);
    }

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (element != null && Loc.Grid.Exist(element.Point)) Object.Position = element.Object.Position + element.Object.Pose.Position;
        else Object.IsOn = false;
    }
}
