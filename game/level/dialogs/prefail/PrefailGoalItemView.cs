/// <summary>How far a goal has come, or an event's prize that is at stake. It glows when the player is about to give it up.</summary>
public sealed class PrefailGoalItemView : GoalItemView
{
    [Bind] readonly Label text2 = null!;
    [Bind] readonly SceneObject levelUpGo = null!, competitionGo = null!;
    [Bind] readonly List<Group> goNormal = null!, goActive = null!;
    [Bind] readonly List<SceneObject> objectsInactive = null!, objectsactive = null!;
    [Bind] readonly ClipPlayer glow = null!;

    public override void Initialize(IGoal goal)
    {
        base.Initialize(goal);
        levelUpGo.IsOn = competitionGo.IsOn = false;
    }

    public override void Refresh(bool anim)
    {
        if (goal != null) ShowText($"{Math.Min(goal.Current, goal.Total)}/{goal.Total}");
    }

    /// <summary>The one key or chest that the player is after.</summary>
    public void InitializeLevelUp()
    {
        ShowText("1/1");
        picture.Name = null;
        (levelUpGo.IsOn, competitionGo.IsOn) = (true, false);
    }

    /// <param name="element">The place of the collected piece in the competition's list.</param>
    public void InitializeCompetition(int element, int count)
    {
        ShowText($"{count}");
        picture.Name = null;
        for (var i = 0; i < objectsactive.Count; i++) objectsactive[i].IsOn = objectsInactive[i].IsOn = i == element;
        (levelUpGo.IsOn, competitionGo.IsOn) = (false, true);
    }

    /// <param name="normal">The usual look; else the one with the glow.</param>
    public void SetState(bool normal, float duration)
    {
        foreach (var group in goNormal) Show(group, normal, duration);
        foreach (var group in goActive) Show(group, !normal, duration);
    }

    protected override void OnStart() => glow.First = LevelMotions.Breathe;

    static void Show(Group group, bool isShown, float duration)
    {
        group.Object.IsOn = isShown;
        group.FadeTo(isShown ? 1 : 0, duration).InRealTime();
    }

    void ShowText(string shown)
    {
        text.Text = text2.Text = shown;
        completeIcon.IsOn = false;
    }
}
