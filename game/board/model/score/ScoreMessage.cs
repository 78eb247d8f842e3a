namespace Loc.Models;

/// <summary>A line of the score log: the score before, the points added, and what for. It becomes a text only when somebody reads it.</summary>
public readonly record struct ScoreMessage(int Score, int Points, string Reason, int? Count = null, ElementType? Type = null)
{
    public override string ToString() =>
        $"{Score} | Add {Points}. {Reason}" + (Count is { } count ? $" {count}" : Type is { } type ? $" {type}" : "");
}
