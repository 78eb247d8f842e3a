/// <summary>The hand that shows what to do: a swipe from one cell to the next, or taps on a cell or on a booster's button.</summary>
public sealed class TipsHandManager : Component
{
    const int OverDialog = 10;

    [Bind] readonly ClipPlayer tipArrowAnimationOld = null!, tipArrowAnimationNew = null!;
    [Bind] readonly SceneObject tipContentTransformOld = null!, tipContentTransformNew = null!;

    bool isOldArrow = true;

    ClipPlayer tipArrowAnimation => isOldArrow ? tipArrowAnimationOld : tipArrowAnimationNew;
    SceneObject tipContentTransform => isOldArrow ? tipContentTransformOld : tipContentTransformNew;

    /// <summary>The first lesson has a larger hand.</summary>
    public void SetNewHand(bool isNewHand)
    {
        isOldArrow = !isNewHand;
        (tipArrowAnimationOld.Object.IsOn, tipArrowAnimationNew.Object.IsOn) = (isOldArrow, isNewHand);
    }

    /// <param name="sortingOrder">The order of the dialog, over which the hand is drawn.</param>
    /// <param name="button">Where to point at the button of a booster, in the world; null for a lesson on the board.</param>
    public void ShowHand(OneElementalTip tip, int sortingOrder, Vector2? button)
    {
        var cells = tip.MovingPoints.Count > 0 ? tip.MovingPoints : tip.BoosterId >= 0 ? tip.AblePoints : [];
        if (button == null && cells.Count == 0)
        {
            tipArrowAnimation.Object.IsOn = false;
            return;
        }
        var flip = new Vector2(tip.HandHoriFlipped ? -1 : 1, tip.HandVertFlipped ? -1 : 1);
        var type = TipArrowType.double_tap;
        if (tip.MovingPoints is [var from, var to, ..]) type = Turn(to - from, ref flip);
        tipContentTransform.Scale = flip;
        var hand = tipArrowAnimation.Object;
        hand.GetOrAdd<Canvas>().Order = sortingOrder + OverDialog;
        hand.WorldPosition = button ?? App.Location!.Grid.GetElemSuperGlobalRect(cells[0]).Position;
        hand.Scale = new(App.Location!.View.GridPositioner.GetScale());
        tipArrowAnimation.Play($"{type}");
    }

    protected override void OnCreated()
    {
        TipHandMotions.AddTo(tipArrowAnimationOld);
        TipHandMotions.AddTo(tipArrowAnimationNew);
    }

    /// <summary>Moves up and to the right are those down and to the left, turned by half a circle; the hand itself stays upright.</summary>
    TipArrowType Turn(Point way, ref Vector2 flip)
    {
        var isBack = way.X > 0 || way.Y > 0;
        tipArrowAnimation.Object.Rotation = isBack ? 180 : 0;
        if (isBack) flip = -flip;
        return way.X == 0 ? TipArrowType.move_down : TipArrowType.move_left;
    }
}
