namespace Orvane;

/// <summary>The group that a player belongs to in one test of variants.</summary>
public sealed class UserABGroupingModel(Dictionary<string, object?> row) : ParseLinkedObject(row)
{
    public int ABTestNum => GetValue("abTestNum", 0);
    public int ABTestGroup => GetValue("abTestGroup", 0);

    /// <summary>The rows in the reply to a query, or null when it is no such reply.</summary>
    public static List<UserABGroupingModel>? GetModels(string text) => ReadRows(text, "results", static row => new UserABGroupingModel(row));
}
