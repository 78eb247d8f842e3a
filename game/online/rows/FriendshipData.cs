namespace Orvane;

/// <summary>Two players of a social network who are friends there.</summary>
public sealed class FriendshipData(Dictionary<string, object?> row) : ParseLinkedObject(row)
{
    public string playerFbId => GetValue("playerFbId", " ");
    public string friendId => GetValue("friendId", " ");

    /// <summary>The rows in the reply to a query, or null when it is no such reply.</summary>
    public static List<FriendshipData>? ParseJSON(string text) => ReadRows(text, "results", static row => new FriendshipData(row));
}
