namespace Orvane;

/// <summary>A result that the server should get.</summary>
/// <param name="lvlID">The row that holds the level's result so far; empty when there is none.</param>
public sealed record LevelScoreData(int levelNum, int scores, int stars, string lvlID = "");
