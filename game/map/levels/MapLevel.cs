/// <summary>The button of one level on the map.</summary>
public sealed class MapLevel : Component
{
    [Bind] readonly SceneObject pathPivot = null!;
    [Bind] readonly NumberToImages numberToImages = null!;
    [Bind] readonly MapLevelStateAnimation stateAnimation = null!;

    public int number { get; set; }
    public LevelsMap levelMap { get; set; } = null!;

    /// <summary>Where the character stands on this level.</summary>
    public Vector2 Stand => pathPivot.WorldPosition;

    /// <param name="onlyState">Without the stars, which come later.</param>
    public void UpdateState(int stars, MapLevelState state, bool playAnimation, bool onlyState, Action? onAnimated = null)
    {
        stateAnimation.SetState(state, stars, playAnimation, onlyState, onAnimated);
        numberToImages.Object.IsOn = state != MapLevelState.LOCKED;
        numberToImages.Init(number);
    }

    /// <summary>Plays how the level becomes a completed one.</summary>
    public void AnimateOpen() => stateAnimation.PlayDoneAnimation();

    public void AnimateOpenStar(int starId, bool enabled) => stateAnimation.PlayStarOpenAnimation(starId, enabled);

    public SceneObject GetStar(int num) => stateAnimation.GetStar(num);

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += OnClick;

    /// <summary>While the map shows something, levels only make their sound.</summary>
    void OnClick()
    {
        if (!App.Models.Map.AnimateOpening) levelMap.OnLevelSelected(number);
    }
}
