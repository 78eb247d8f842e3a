namespace Orvane;

/// <summary>A player's best result in one level.</summary>
public sealed class LevelsData(Dictionary<string, object?> row) : ParseLinkedObject(row)
{
    /// <summary>Nobody scores as much: such a number is an error, and could not be added up.</summary>
    const int Impossible = 4_000_000;

    public int LevelNum => GetValue("levelNum", 0);
    public int Scores => GetValue("scores", 0) is >= 0 and < Impossible and var score ? score : 0;
    public int Stars => Math.Clamp(GetValue("stars", 0), 0, AppConfig.MaxStars);

    /// <summary>The rows in the reply to a query, or null when it is no such reply.</summary>
    public static List<LevelsData>? ParseJSON(string text) => ReadRows(text, "results", static row => new LevelsData(row));

    /// <summary>The same for the reply of a function.</summary>
    public static List<LevelsData>? ParseJSONFromFunc(string text) => ReadRows(text, "result", static row => new LevelsData(row));
}
