namespace Gameplay.Competition;

/// <summary>
/// The contest's table. After a climb, the player's row rises past the others. The player's own row lies above the list,
/// so that it is always seen: at its place, or at the edge behind which that is.
/// </summary>
public sealed partial class CompetitionDialog : DataContextDialog<CompetitionDialog.DialogData>
{
    const float LiftSeconds = .5f, ClimbSeconds = 2, DownSeconds = .5f, LiftedScale = 1.1f, SoundEvery = .2f;
    const int IconSign = 5;

    [Bind] readonly Button buttonClose = null!, buttonInfo = null!;
    [Bind] readonly SceneObject goTimer = null!, goEnded = null!, practiceText = null!;
    [Bind] readonly Label textTimer = null!;
    [Bind] readonly ItemsGenerator rows = null!;
    [Bind] readonly ScrollView scrollRect = null!;
    [Bind] readonly List<Sprite> icons = null!;
    [Bind] readonly List<SceneObject> objects = null!;
    [Bind] readonly AnimationPlayer characterAnimator = null!;

    CompetitionLeaderItem? inner, own;
    CompetitionClimb? climb;
    bool hasEnded;

    /// <summary>The player's place when the table was last shown in this run; -1 before.</summary>
    public static int PreviousPlayerIndex { get => Host.One<Seen>().Index; private set => Host.One<Seen>().Index = value; }

    static CompetitionManager Manager => App.CompetitionManager;

    public override void Close()
    {
        if (IsClosing) return;
        base.Close();
        if (!hasEnded) return;
        var place = inner?.ContextData.index ?? -1;
        if (place < 0 || place >= ContextData.data.rewards.Count) Manager.ClaimReward(-1, null);
        else UIManager.OpenDialog<CompetitionRewardDialog, AlphaTransition>().Initialize(new(place, ContextData.data.rewards[place]));
    }

    protected override void OnCreated()
    {
        AddController(buttonClose, Close);
        AddController(buttonInfo, () =>
        {
            Close();
            Manager.ShowWellcome();
        });
        practiceText.IsOn = CloudConfig.API_URL == "";
    }

    protected override void OnInitialize()
    {
        objects.Show(ContextData.data.element);
        hasEnded = ContextData.withReward;
        var template = rows.Object.FindBelow<Template>(inactive: true);
        foreach (var item in ContextData.items)
        {
            var row = rows.Generate<CompetitionLeaderItem>();
            Fill(row, item);
            if (!row.IsLocalPlayer) continue;
            inner = row;
            own = CloneUtils.Clone<CompetitionLeaderItem>(template, scrollRect.Object.Parent!.Parent)!;
            Fill(own, item);
            row.Object.GetOrAdd<Group>().Alpha = 0;
        }
        UpdateTimer();
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        if (inner == null) return;
        var (before, now) = (PreviousPlayerIndex, inner.ContextData.index);
        PreviousPlayerIndex = now;
        if (climb != null) Run(Climb(climb));
        else if (before >= 0 && before < now) App.Media.Sfx.PlaySound(App.Media.Config.CompetitionSounds.PlaceLost);
    }

    /// <summary>Before a climb is shown, the table lies as it was left.</summary>
    protected override void OnStart()
    {
        // A player beyond the best has the last row, whatever the place.
        var lowest = Math.Min(PreviousPlayerIndex, ContextData.items.Count - 1);
        if (inner != null && lowest > inner.ContextData.index) climb = new(rows, inner, own!, lowest);
        Centre();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        UpdateTimer();
        if (inner == null || own == null) return;
        if (climb != null) Centre();
        var (list, half) = (scrollRect.Object.Lay(), inner.Object.Lay().Size.Y / 2);
        var (low, high) = (scrollRect.Object.ToWorld(list.Min).Y + half, scrollRect.Object.ToWorld(list.Min + list.Size).Y - half);
        own.Object.WorldPosition = inner.Object.WorldPosition with { Y = Math.Clamp(inner.Object.WorldPosition.Y, low, high) };
    }

    void Fill(CompetitionLeaderItem row, CompetitionPlaceItem item)
    {
        row.Icon = icons[item.playerId[IconSign] % icons.Count].Picture;
        row.Initialize(item);
    }

    void UpdateTimer()
    {
        var left = ContextData.data.Left;
        hasEnded |= left <= TimeSpan.Zero;
        (goTimer.IsOn, goEnded.IsOn, buttonInfo.Object.IsOn) = (!hasEnded, hasEnded, !hasEnded);
        if (!hasEnded) textTimer.Text = TextUtils.ToHours(left);
    }

    void Centre()
    {
        if (inner != null) scrollRect.ScrollToCenter(inner.Object);
    }

    IEnumerator<Wait> Climb(CompetitionClimb way)
    {
        var animator = own!.Object.GetOrAdd<StateAnimator>();
        CompetitionMotions.AnimateRow(animator);
        animator.Pull("Start");
        own.Object.ScaleTo(LiftedScale, LiftSeconds).Eased(Ease.OutBack).InRealTime();
        yield return Wait.RealSeconds(LiftSeconds);
        var (heard, sounded) = (0, -SoundEvery);
        for (var time = 0f; time < ClimbSeconds; time += Clock.Step)
        {
            way.Pose(time / ClimbSeconds);
            if (way.Reached > heard && time - sounded >= SoundEvery)
            {
                (heard, sounded) = (way.Reached, time);
                App.Media.Sfx.PlaySound(App.Media.Config.CompetitionSounds.PlaceGained);
            }
            yield return Wait.Step;
        }
        way.Pose(1);
        own.Object.ScaleTo(1, DownSeconds).Eased(Ease.InQuad).InRealTime();
        yield return Wait.RealSeconds(DownSeconds);
        animator.Pull("Stop");
        characterAnimator.Play(Host.One<Content>().Animation("acting/bizzle/cheer"));
        climb = null;
    }

    sealed class Seen
    {
        public int Index = -1;
    }
}
