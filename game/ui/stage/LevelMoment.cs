namespace Core.UI;

/// <summary>Moments of a level that the scenery shares.</summary>
public enum LevelMoment
{
    /// <summary>Five moves are left.</summary>
    Few,

    /// <summary>A move has earned a word of praise.</summary>
    Cascade,

    /// <summary>The goals are met.</summary>
    Win,
}
