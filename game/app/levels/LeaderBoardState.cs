public enum LeaderBoardState
{
    Off,

    /// <summary>The player isn't connected with friends.</summary>
    Alone,
    WithFriends,
}
