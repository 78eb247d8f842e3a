namespace Loc;

/// <summary>Where a level stands in its life.</summary>
public enum LocState
{
    /// <summary>It is being built; nothing can be played yet.</summary>
    Assign = 0,
    Play = 1,

    /// <summary>A booster was chosen and waits for its target.</summary>
    UseBooster = 2,

    /// <summary>Game time stands still.</summary>
    Pause = 3,
    Lose = 4,

    /// <summary>The goals are met, and what is left of the moves goes off as bombs.</summary>
    CompletedMode = 5,
    Win = 6,
}
