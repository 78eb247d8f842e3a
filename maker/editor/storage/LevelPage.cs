namespace Redactor;

/// <summary>The levels that a page lists, and how many there are on all pages.</summary>
public sealed record LevelPage(IReadOnlyList<EditorLevelData> Levels, int Total);
