/// <summary>How the player or a friend did in a level.</summary>
/// <param name="Friend">Null for the player.</param>
public sealed record LeaderBoardData(int Score, string PlayerName, FriendData? Friend = null)
{
    public bool IsYou => Friend == null;

    /// <summary>The place among all, from 1.</summary>
    public int Number { get; init; }
}
