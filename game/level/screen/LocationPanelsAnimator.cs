/// <summary>Slides the panels above and below the board in and out.</summary>
public sealed class LocationPanelsAnimator : Component
{
    /// <summary>Farther than the panels themselves are high, for what hangs out of them.</summary>
    const float HIDE_OFFSET = 120;

    const float ShowSeconds = .2f;

    [Bind] readonly Area topBlock = null!, bottomBlock = null!;

    Vector2 topPosition, bottomPosition;

    Vector2 TopHidden => topPosition + new Vector2(0, topBlock.Size.Y + Offsets.X + HIDE_OFFSET);
    Vector2 BottomHidden => bottomPosition - new Vector2(0, bottomBlock.Size.Y + Offsets.Y + HIDE_OFFSET);
    Vector2 Offsets => Object.GetOrAdd<SafeAreaScaler>().ScreenOffsets;

    public void HidePanels() => (topBlock.AnchoredPosition, bottomBlock.AnchoredPosition) = (TopHidden, BottomHidden);

    public void AnimateShowPanels() => Run(ShowPanels());

    public void AnimateHidePanels(float duration)
    {
        topBlock.MoveAnchoredTo(TopHidden, duration);
        bottomBlock.MoveAnchoredTo(BottomHidden, duration);
    }

    protected override void OnStart()
    {
        (topPosition, bottomPosition) = (topBlock.AnchoredPosition, bottomBlock.AnchoredPosition);
        HidePanels();
    }

    IEnumerator<Wait> ShowPanels()
    {
        yield return Wait.EndOfStep;
        topBlock.MoveAnchoredTo(topPosition, ShowSeconds);
        bottomBlock.MoveAnchoredTo(bottomPosition, ShowSeconds);
    }
}
