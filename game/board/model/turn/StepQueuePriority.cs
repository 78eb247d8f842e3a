namespace Loc.Core.Tools;

/// <summary>The order of the board's work: what has a lower value always runs first.</summary>
public enum StepQueuePriority
{
    Automatch = 0,
    Automove = 1,
    Late = 2,
    Finalize = 3,
    IndependentEffects = 4,

    /// <summary>What speaks to the player: nothing else moves any more that is worth seeing.</summary>
    EndGame = 5,
}
