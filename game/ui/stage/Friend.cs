namespace Core.UI;

/// <summary>
/// Quorra or Bizzle standing about. Between their acts they stand still and blink now and then: that looks calmer than an endless loop, and a
/// window without a graphics card has next to nothing to draw meanwhile.
/// </summary>
public sealed class Friend : Component
{
    const string Blink = "blink";

    /// <summary>From one act to the next.</summary>
    const int Blinks = 4;

    const float ShortestRest = 1.5f, LongestRest = 4.5f;

    /// <summary>Enough for how they move, and half the work of the window's own pace.</summary>
    const int PicturesPerSecond = 30;

    const float FadeSeconds = .25f;

    AnimationPlayer player = null!;
    float rest;
    int rests;
    double backAt;

    /// <summary>The folder of their acts.</summary>
    public required string Name { get; init; }

    /// <summary>What they do by themselves, in turns.</summary>
    public string[] Habits { get; init; } = ["idle"];

    /// <summary>Seconds for which the view is there without them.</summary>
    public float Delay { get; init; }

    public bool IsActing => Object.IsActive && player.IsPlaying;

    public void Act(string act, bool loops = false)
    {
        if (Object.IsActive) player.Play(Host.One<Content>().Animation($"acting/{Name}/{act}"), loops);
    }

    protected override void OnCreated()
    {
        player = Object.Get<AnimationPlayer>()!;
        player.PicturesPerSecond = PicturesPerSecond;
        if (Delay > 0) (player.Alpha, backAt) = (0, Object.Host.Clock.RealTime + Delay);
    }

    protected override void OnUpdate()
    {
        BeInOnePlace();
        if (player.IsPlaying || (rest -= Clock.Step) > 0) return;
        rest = RandomUtil.RandomFloat(ShortestRest, LongestRest);
        var (habit, blinks) = Math.DivRem(rests++, Blinks + 1);
        Act(blinks == 0 ? Habits[habit % Habits.Length] : Blink);
    }

    /// <summary>Whoever appears anywhere else in the interface leaves this place, and comes back with the light that follows a dialog.</summary>
    void BeInOnePlace()
    {
        // A double comes with a dialog, and may outlast it. To look for one all the time would cost as much as all else that moves at rest.
        if (player.Alpha == 1 && !UIManager.DialogManager.DialogsShown) return;
        var now = Object.Host.Clock.RealTime;
        if (BaseManager.UiTransform.AllBelow<AnimationPlayer>().Find(player => player != this.player && player.IsActing(Name)) is { } other)
            backAt = now + (other.Object.FindAbove<BaseDialog>()?.DuskSeconds ?? Backdrop.Lull);
        player.Alpha = Math.Clamp(player.Alpha + (now < backAt ? -1 : 1) * Clock.Step / FadeSeconds, 0, 1);
    }
}
