/// <summary>
/// A booster below the board: how many the player has, or that it is still locked. It beats while the player aims with it, and glows when few
/// moves are left.
/// </summary>
public sealed class UseBoosterButton : DataContextItem<BoosterData>, IBoosterCounter
{
    const int boosterHighlightLevelNumber = 5;
    const float PulseScale = .95f, PulseSeconds = .5f, Pause = 1, HighlightEnd = 1;

    [Bind] readonly SceneObject controlsContainer = null!, goActiveAnimation = null!, endGameBoosterHighlight = null!, arrowPosition = null!;
    [Bind] readonly SceneObject boosterIcon = null!;
    [Bind] readonly AnimationPlayer landed = null!;
    [Bind] readonly Button addButton = null!;
    [Bind] readonly Label countText = null!;
    [Bind] readonly List<SceneObject> lockIcons = null!;
    [Bind] readonly UseBoosterBlockedPopUp blockedPopUp = null!;
    [Bind] readonly Canvas canvas = null!;

    LocationScreen screen = null!;
    ActiveData<int> turns = null!;
    Tween? sequenceActivated;

    int awaited;

    /// <summary>The player has not come so far yet.</summary>
    bool desactivated;

    /// <summary>Where the tutorial's hand points, in the world.</summary>
    public Vector2 ArrowPosition => arrowPosition.WorldPosition;

    public SceneObject Place => boosterIcon;
    public AnimationPlayer Landed => landed;

    static BoostersController Boosters => App.Controllers.BoosterController;

    Button Button => Object.Get<Button>()!;

    public void Initialize(BoosterData booster, LocationScreen screen, ActiveData<int> turns)
    {
        (this.screen, this.turns) = (screen, turns);
        Initialize(booster);
    }

    public void Await(int more)
    {
        awaited += more;
        ShowCount();
    }

    /// <summary>The player needs no help now, however few moves are left.</summary>
    public void HideHighlight() => endGameBoosterHighlight.IsOn = false;

    public void Dispose()
    {
        turns.UpdateEvent -= OnTurnsChanged;
        ContextData.UpdateButtonStateView -= UpdateButtonState;
    }

    protected override void OnInitialize()
    {
        desactivated = !ContextData.IsAvalible;
        endGameBoosterHighlight.GetOrAdd<ClipPlayer>().First = LevelMotions.Breathe;
        foreach (var icon in lockIcons) icon.IsOn = desactivated;
        blockedPopUp.Object.IsOn = desactivated;
        turns.UpdateEvent += OnTurnsChanged;
        ContextData.UpdateButtonStateView += UpdateButtonState;
        AddController(Button, OnPressed);
        AddController(addButton, OnAdd);
        AddController(new DataListener<int>(ContextData.Count, _ => ShowCount()));
        AddController(new DataListener<bool>(ContextData.Enabled, EnableTouches));
        EnableTouches(ContextData.Enabled.Value);
        ShowCount();
    }

    /// <summary>Touches go through a button that is not enabled, to whatever a tutorial asks for.</summary>
    void EnableTouches(bool enabled) => Object.GetOrAdd<Group>().CatchesTouches = enabled;

    void ShowCount()
    {
        var count = ContextData.Charges - awaited;
        countText.Text = $"{count}";
        countText.Object.Parent!.IsOn = count > 0 || desactivated;
        addButton.Object.IsOn = count <= 0 && !desactivated;
    }

    void OnPressed()
    {
        if (desactivated)
        {
            blockedPopUp.SetText(LocalizationFieldKey.UNLOCKS_AT_LEVEL, ContextData.BoosterStartLevel);
            blockedPopUp.Show();
            return;
        }
        if (App.Location is { State: LocState.UseBooster }) Rest();
        foreach (var other in screen.BoosterButtons)
            if (other != this) other.HideHighlight();
        if (!Boosters.PrepateToUseBooster(ContextData)) Refuse();
    }

    void OnAdd()
    {
        if (!desactivated) Boosters.OnPressAddButton(ContextData);
    }

    /// <summary>Keeps hasty fingers from taking the booster up and putting it back in one go.</summary>
    void Rest()
    {
        Button.IsInteractable = false;
        DelayedCalls.AddDelayedAction(EndRest, Pause);
    }

    void EndRest() => Button.IsInteractable = true;

    /// <summary>Shakes its head.</summary>
    void Refuse() => Object.PunchRotation(6, .4f, 3);

    void OnTurnsChanged(int turns)
    {
        if (App.Location is { State: LocState.Play }) ShowHighlight();
        if (turns == 0) DelayedCalls.AddDelayedAction(HideHighlight, HighlightEnd);
    }

    void ShowHighlight() => endGameBoosterHighlight.IsOn |= turns.Value is > 0 and <= boosterHighlightLevelNumber && !desactivated;

    void UpdateButtonState()
    {
        (canvas.Enabled, canvas.Order) = (ContextData.IsUpper, ContextData.ButtonSortingOrder);
        controlsContainer.IsOn = !ContextData.IsSelected;
        goActiveAnimation.IsOn = ContextData.IsSelected;
        sequenceActivated?.Kill();
        Object.Scale = Vector2.One;
        ShowCount();
        if (ContextData.IsSelected)
        {
            HideHighlight();
            sequenceActivated =
                new Sequence(Object).Append(Object.ScaleTo(PulseScale, PulseSeconds)).Append(Object.ScaleTo(1, PulseSeconds)).Repeat();
            return;
        }
        EndRest();
        foreach (var button in screen.BoosterButtons) button.ShowHighlight();
    }
}
