namespace Core.Tools.InputTools;

/// <summary>
/// Turns each press on a cell of the board into at most one swipe or one click. A swipe is known while the finger is still down, as soon as
/// it has gone far enough; both distances are the hand's, however large the board is drawn.
/// </summary>
public sealed class SwipeListener : Touchable
{
    const float SwipeDistance = LocConfig.CellSize / 5f;
    const float ClickDistance = LocConfig.CellSize * .125f;

    Vector2 startTouchPosition;

    /// <summary>No gesture is in progress.</summary>
    bool isLocked = true;

    /// <summary>Raised with the way that the finger has gone since the press.</summary>
    public event Action<Vector2>? SwipeEvent;

    /// <summary>Raised for a release that has hardly moved.</summary>
    public event Action? ClickEvent;

    /// <summary>Raised while the finger moves and may still mean anything.</summary>
    public event Action<Vector2>? MoveEvent;

    public override bool Covers(Vector2 world)
    {
        var place = Vector2.Abs(Object.ToLocal(world));
        return place.X <= LocConfig.CellSize / 2f && place.Y <= LocConfig.CellSize / 2f;
    }

    /// <summary>Forgets the press: something else stands here now.</summary>
    public void Cancel() => isLocked = true;

    protected override void OnPressed()
    {
        (isLocked, startTouchPosition) = (false, Object.Host.Pointer.Position);
        base.OnPressed();
    }

    protected override void OnDragged(Vector2 world)
    {
        if (isLocked) return;
        if (!CheckSwipe(world, out var way)) MoveEvent.SafeInvoke(way);
    }

    protected override void OnReleased()
    {
        if (!isLocked && !Object.Host.Input.WasLetGo && !CheckSwipe(Object.Host.Pointer.Position, out var way) && way.Length() < ClickDistance)
            ClickEvent.SafeInvoke();
        isLocked = true;
        base.OnReleased();
    }

    bool CheckSwipe(Vector2 world, out Vector2 way)
    {
        way = world - startTouchPosition;
        if (way.Length() <= SwipeDistance) return false;
        isLocked = true;
        SwipeEvent.SafeInvoke(way);
        return true;
    }
}
