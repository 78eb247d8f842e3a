using SkiaSharp;

/// <content>What the board asks of its screen.</content>
public sealed partial class LocationScreen : ILocationScreen
{
    public event Action? OnOverlayClick;

    public bool IsPauseAvaliable { get; set; }

    public Vector2 MovesPosition => movesText.Object.WorldPosition;

    public Vector2 ColorBoosterStart => colorBoosterAnimContainer.Object.Children[0].WorldPosition;

    public int SortingOrder => Canvas.Order;

    public void ShowTransperentOverlay() => SetOverlay(SKColors.Transparent);

    public void SetSkipPrecompleteButtonState(bool visible)
    {
        skipPrecompleteButton.Object.IsOn = visible;
        if (visible) continueText.Show();
        else continueText.Stop();
    }

    public void Celebrate() => locationBackground.Begin(LevelMoment.Win);

    public void FastFilling() => progressBarView.FastFilling();

    public bool AreGoalsComing => goalView.IsTaking;

    public void RefreshGoals() => goalView.RefreshSoon();

    public Vector2? GetGoalPosition(int number) => goalView.GetGoalView(number)?.GetIconPosition();

    public void AnimateShowPanels() => panelsAnimator.AnimateShowPanels();

    public void AnimateHidePanels(float duration) => panelsAnimator.AnimateHidePanels(duration);

    public void AnimateDropDown() => locationBackground.AnimateDropDown();

    /// <summary>"Click to skip" doesn't say where.</summary>
    void OnOverlayClicked()
    {
        if (skipPrecompleteButton.Object.IsOn) ContextData.SkipBonus();
        else OnOverlayClick.SafeInvoke();
    }
}
