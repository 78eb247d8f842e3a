namespace Gameplay.Competition;

/// <summary>Counts beside the goals what the level brings for the contest.</summary>
public sealed class CompetitionGameplayIcon : Component
{
    const float GrowSeconds = .1f, CountSeconds = .2f, GrownScale = 1.2f, EndSeconds = .4f;

    [Bind] readonly Label textCount = null!;
    [Bind] readonly SceneObject animator = null!, goEnded = null!;
    [Bind] readonly List<SceneObject> objects = null!;

    CompetitionConfig.Data? contest;
    StateAnimator states = null!;
    int countNeed, countLocal;

    public void Init(CompetitionConfig.Data data)
    {
        (contest, Object.IsOn) = (data, true);
        objects.Show(data.element);
        UpdateText(0);
    }

    protected override void OnCreated() => CompetitionCounterMotions.Animate(states = animator.GetOrAdd<StateAnimator>());

    /// <summary>When the time is up, the player sees that the level brings nothing any more.</summary>
    protected override void OnUpdate()
    {
        var hasEnded = contest?.Left <= TimeSpan.Zero;
        if (hasEnded == goEnded.IsOn) return;
        (goEnded.IsOn, textCount.Object.IsOn) = (hasEnded, !hasEnded);
        goEnded.Scale = Vector2.Zero;
        goEnded.ScaleTo(1, EndSeconds).Eased(Ease.OutBack);
    }

    protected override void OnEnabled() => App.CompetitionManager.OnLocalCollect += OnLocalCollect;

    protected override void OnDisabled() => App.CompetitionManager.OnLocalCollect -= OnLocalCollect;

    void OnLocalCollect(int count)
    {
        countNeed = count;
        if (states.Flag("Start")) return;
        states.Set("Start", true);
        states.Set("Finish", false);
        Run(Animate());
    }

    /// <summary>One run catches up with everything that is counted meanwhile.</summary>
    IEnumerator<Wait> Animate()
    {
        yield return Wait.Until(() => states.Current == "IDLE");
        textCount.Object.ScaleTo(GrownScale, GrowSeconds);
        yield return Wait.Seconds(GrowSeconds);
        while (countLocal < countNeed)
        {
            var to = countNeed;
            Object.Host.Tweens.Number(countLocal, to, CountSeconds, count => UpdateText((int)count), textCount.Object);
            yield return Wait.Seconds(CountSeconds + GrowSeconds);
            countLocal = to;
        }
        textCount.Object.ScaleTo(1, GrowSeconds);
        states.Set("Finish", true);
        states.Set("Start", false);
    }

    void UpdateText(int count) => textCount.Text = $"+{count}";
}
