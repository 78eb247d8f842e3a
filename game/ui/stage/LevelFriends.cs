namespace Core.UI;

/// <summary>Quorra and Bizzle beside the board, where the window is wide enough for them. Between their acts they rest.</summary>
public sealed class LevelFriends : Component
{
    /// <summary>In narrower windows they would be cut.</summary>
    const float LeastWidth = 2760;

    const float ShortestRest = 5, LongestRest = 11;

    [Bind] readonly AnimationPlayer quorra = null!, bizzle = null!;

    readonly Dictionary<AnimationPlayer, float> rests = [];
    bool isBizzlesTurn;

    static bool IsWide => Host.Current.Screen.Whole.X >= LeastWidth;

    public void Begin(LevelMoment moment)
    {
        if (moment == LevelMoment.Few) Act(quorra, "surprised");
        else
        {
            Act(quorra, "cheer");
            Act(bizzle, "cheer");
        }
    }

    /// <summary>The player has made a move: one of them has seen it.</summary>
    public void SeeMove()
    {
        isBizzlesTurn = !isBizzlesTurn;
        var (friend, act) = isBizzlesTurn ? (bizzle, "punch") : (quorra, "wave");
        if (!friend.IsPlaying) Act(friend, act);
    }

    public void SeeLoss()
    {
        Act(quorra, "sad");
        Act(bizzle, "sad");
    }

    protected override void OnCreated() => OnUpdate();

    protected override void OnUpdate()
    {
        quorra.Object.IsOn = bizzle.Object.IsOn = IsWide;
        Live(quorra);
        Live(bizzle);
    }

    void Live(AnimationPlayer friend)
    {
        if (!IsWide || friend.IsPlaying || (rests[friend] = rests.GetValueOrDefault(friend) - Clock.Step) > 0) return;
        rests[friend] = RandomUtil.RandomFloat(ShortestRest, LongestRest);
        Act(friend, "idle");
    }

    void Act(AnimationPlayer friend, string act)
    {
        if (IsWide) friend.Play(Host.One<Content>().Animation($"acting/{(friend == quorra ? "quorra" : "bizzle")}/{act}"));
    }
}
