/// <summary>Compares how the player and the friends did in a level.</summary>
public sealed class LeaderBoardManager
{
    int levelNumber;

    /// <summary>Results or pictures have come.</summary>
    public event Action? OnUpdate;

    /// <summary>The player is connected with friends.</summary>
    public event Action? OnChangeState;

    /// <summary>Off, unless the game's makers switch it on.</summary>
    public bool LeaderBoardEnabled { get; set; }

    public LeaderBoardState State =>
        !LeaderBoardEnabled ? LeaderBoardState.Off : App.Controllers.FbController.IsConnected ? LeaderBoardState.WithFriends : LeaderBoardState.Alone;

    /// <summary>The player, and then the friends whose results are known.</summary>
    public IReadOnlyList<LeaderBoardData> LeaderData =>
    [
        new(App.SaveData.GetScoreCount(levelNumber), LocalizationFieldKey.you.Translate()),
        .. from row in Friends.GetPreLoadedScoreDataByLevel(levelNumber)
           from friend in Friends.FriendsData
           where friend.playerId == row.PlayerId
           select new LeaderBoardData(row.Scores, friend.name, friend),
    ];

    static CloudFriends Friends => OrvaneMain.Instance.Friends;

    /// <summary>Turns to this level, and asks how the friends did in it.</summary>
    public void Init(int levelNum)
    {
        if (!LeaderBoardEnabled) return;
        if (levelNumber == 0) Subscribe();
        levelNumber = levelNum;
        AskFriends();
    }

    void Subscribe()
    {
        OrvaneMain.Instance.EventFBLoginSuccess += () => OnChangeState.SafeInvoke();
        OrvaneMain.Instance.Fb.EventFBProfilePictureLoaded += () => OnUpdate.SafeInvoke();
        Friends.EventFriendsLevelsScoresLoaded += () => OnUpdate.SafeInvoke();
        Friends.EventFBFriendsReadyAndUpdated += () =>
        {
            // Who came just now has results as well; nobody has to know them unless somebody is looking.
            if (OnUpdate != null) AskFriends();
        };
    }

    void AskFriends()
    {
        if (Friends.FriendsData.Count > 0)
            Friends.GetCloudScoresByLevelNumWithinFriends(levelNumber, [.. Friends.FriendsData.Select(static friend => friend.id)]);
    }
}
