namespace Loc.Models.Types;

/// <summary>What a level's budget counts. The values are stored in level data.</summary>
public enum CompletionType
{
    TurnBased = 0,
    Timed = 1,
}
