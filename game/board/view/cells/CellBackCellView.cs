using Core.Tools.InputTools;

namespace Loc.View;

/// <summary>The ground under one cell of the board. It is touched where no piece stands.</summary>
public sealed class CellBackCellView : CellWithOuterEdgesBase
{
    protected override string EdgePicture => "pieces/edge-";

    protected override int EdgeOrder => SortingHelper.GetSortingOrder(Layer.SecondBack, -2);

    static int AdornmentOrder => SortingHelper.GetSortingOrder(Layer.SecondBack, -1);

    public void Show(Point point)
    {
        Place(point);
        Draw(Object, (point.X + point.Y) % 2 == 0 ? "pieces/ground-a" : "pieces/ground-b", SortingHelper.GetSortingOrder(Layer.SecondBack, -3));
        Refresh();
        Object.Add<SwipeListener>().ClickEvent += OnClick;
    }

    /// <summary>Blossoms climb over the upper corner of the line.</summary>
    public void Bloom(bool isRight) =>
        Adorn("specials/vine-corner", new Vector2(isRight ? .5f : -.5f, .5f) * LocConfig.CellSize, AdornmentOrder, isRight);

    /// <summary>An arrow on the line tells where the sweets go.</summary>
    public void ShowWay(WaySign sign) => Adorn(
        "blockers/way", sign.Place * LocConfig.CellSize, SortingHelper.GetSortingOrder(Layer.Match, -2),
        rotation: ETweener.GetRotationByDirection(DirectionsConfig.DirectionFromPoint(sign.Way)));

    /// <summary>No booster works on an empty cell.</summary>
    public void OnClick()
    {
        if (Loc.State == LocState.UseBooster && !Loc.Queue.IsQueueBusy()) Loc.View.CellErrorView.Refuse(Point);
    }

    protected override bool Test(Point point) => Loc.Grid.IsOnField(point);
}
