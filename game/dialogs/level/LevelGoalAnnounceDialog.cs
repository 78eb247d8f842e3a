/// <summary>Tells at the start of a level what it asks for.</summary>
public sealed class LevelGoalAnnounceDialog : BaseAnnounceDialog<LocGoalsList>
{
    const float PetFadeSeconds = .1f;

    [Bind] readonly AnimationPlayer mainCharacterAnimation = null!, mainCharacterExitAnimation = null!, petCharacterAnimation = null!;
    [Bind] readonly List<SceneObject> goalObjects = null!;
    [Bind] readonly GoalView goalView = null!;

    protected override void OnInitialize()
    {
        goalView.InitGoals(ContextData.Goals);
        if (ContextData.Goals.Count == 0) return;
        foreach (var thing in goalObjects) thing.IsOn = false;
    }

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        petCharacterAnimation.Alpha = 0;
        petCharacterAnimation.FadeTo(1, PetFadeSeconds).InRealTime();
        petCharacterAnimation.Play(loops: true);
        mainCharacterAnimation.Play();
    }

    /// <summary>What was read here stays in sight: it flies to its place above the board.</summary>
    protected override void OnHideBegin()
    {
        (UIManager.ScreenManager.CurrentScreen as LocationScreen)?.GoalPanel.TakeFrom(goalView);
        mainCharacterAnimation.Object.IsOn = false;
        mainCharacterExitAnimation.Object.IsOn = true;
        mainCharacterExitAnimation.Play();
    }
}
