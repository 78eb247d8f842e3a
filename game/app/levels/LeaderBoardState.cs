public enum LeaderBoardState
{
    Off,

    /// <summary>The player isn't connected with his friends.</summary>
    Alone,
    WithFriends,
}
