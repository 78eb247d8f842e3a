namespace Orvane;

/// <summary>What the server knows of a player.</summary>
public sealed class PlayerData(Dictionary<string, object?> row) : ParseLinkedObject(row)
{
    /// <summary>Earned diamonds; -1 in a row that has never been told, which must not be taken for none.</summary>
    public int Diamonds => GetValue("diamonds", -1);

    /// <summary>Bought diamonds, or -1.</summary>
    public int RealDiamonds => GetValue("realDiamond", -1);

    /// <summary>The rows in the reply to a query, or null when it is no such reply.</summary>
    public static List<PlayerData>? ParseJSON(string text) => ReadRows(text, "results", static row => new PlayerData(row));
}
