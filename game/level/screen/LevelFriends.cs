/// <summary>Quorra and Bizzle beside the board, where the window is wide enough for them.</summary>
public sealed class LevelFriends : Component
{
    /// <summary>In narrower windows they would be cut.</summary>
    const float LeastWidth = 2760;

    /// <summary>Until then the dialog has opened that tells the goals, in which both appear.</summary>
    const float Entrance = 1;

    [Bind("quorra")] readonly SceneObject quorraPlace = null!;
    [Bind("bizzle")] readonly SceneObject bizzlePlace = null!;

    Friend quorra = null!, bizzle = null!;
    bool isBizzlesTurn;

    public void Begin(LevelMoment moment)
    {
        if (moment == LevelMoment.Few) quorra.Act("surprised");
        else
        {
            quorra.Act("cheer");
            bizzle.Act("cheer");
        }
    }

    /// <summary>The player has made a move: one of them has seen it.</summary>
    public void SeeMove()
    {
        isBizzlesTurn = !isBizzlesTurn;
        var (friend, act) = isBizzlesTurn ? (bizzle, "punch") : (quorra, "wave");
        if (!friend.IsActing) friend.Act(act);
    }

    public void SeeLoss()
    {
        quorra.Act("sad");
        bizzle.Act("sad");
    }

    protected override void OnCreated()
    {
        quorra = quorraPlace.Add(new Friend { Name = "quorra", Delay = Entrance });
        bizzle = bizzlePlace.Add(new Friend { Name = "bizzle", Delay = Entrance });
        OnUpdate();
    }

    protected override void OnUpdate() => quorraPlace.IsOn = bizzlePlace.IsOn = Object.Host.Screen.Whole.X >= LeastWidth;
}
