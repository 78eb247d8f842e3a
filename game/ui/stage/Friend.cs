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

    AnimationPlayer player = null!;
    float rest;
    int rests;

    /// <summary>The folder of their acts.</summary>
    public required string Name { get; init; }

    /// <summary>What they do by themselves, in turns.</summary>
    public string[] Habits { get; init; } = ["idle"];

    public bool IsActing => Object.IsActive && player.IsPlaying;

    public void Act(string act, bool loops = false)
    {
        if (Object.IsActive) player.Play(Host.One<Content>().Animation($"acting/{Name}/{act}"), loops);
    }

    protected override void OnCreated()
    {
        player = Object.Get<AnimationPlayer>()!;
        player.PicturesPerSecond = PicturesPerSecond;
    }

    protected override void OnUpdate()
    {
        if (player.IsPlaying || (rest -= Clock.Step) > 0) return;
        rest = RandomUtil.RandomFloat(ShortestRest, LongestRest);
        var (habit, blinks) = Math.DivRem(rests++, Blinks + 1);
        Act(blinks == 0 ? Habits[habit % Habits.Length] : Blink);
    }
}
