/// <summary>The button of one level on the map.</summary>
public sealed class MapLevel : Component
{
    [Bind] readonly SceneObject pathPivot = null!, eventIconsParent = null!;
    [Bind] readonly NumberToImages numberToImages = null!;
    [Bind] readonly MapLevelStateAnimation stateAnimation = null!;

    LevelUpChestLevelIcon? chestIcon;
    LevelUpKeyLevelIcon? chestKeyIcon;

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

    /// <param name="appear">It comes up now; otherwise it has stood here before.</param>
    public void AddLevelUpChest(bool appear) => AddIcon(ref chestIcon, appear);

    public void AddLevelUpKey(bool appear) => AddIcon(ref chestKeyIcon, appear);

    public void RemoveLevelUpChest()
    {
        if (chestIcon.Exists()) chestIcon.Hide();
    }

    /// <summary>An opened chest doesn't fly anywhere.</summary>
    public void DropLevelUpChest()
    {
        if (chestIcon.Exists()) chestIcon.Object.Destroy();
    }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += OnClick;

    void AddIcon<T>(ref T? icon, bool appear) where T : BaseLevelIcon
    {
        if (!icon.Exists()) icon = Object.Host.Templates.Create(typeof(T).Name, eventIconsParent).Get<T>()!;
        if (appear) icon.Appear();
        else icon.Idle();
    }

    /// <summary>While the map shows something, levels only make their sound.</summary>
    void OnClick()
    {
        if (!levelMap.IsOpening) levelMap.OnLevelSelected(number);
    }
}
