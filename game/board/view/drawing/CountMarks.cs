namespace Loc.View.Elements;

/// <summary>The little pictures by which a piece counts, and where they lie on it.</summary>
/// <param name="Empty">What stands for one that is used up; null leaves its place free.</param>
public sealed record CountMarks(string Full, string? Empty, Vector2[] Places, float? Size = null);
