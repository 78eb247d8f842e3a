public enum MapLevelState
{
    LOCKED = 0,
    COMPLETED = 1,

    /// <summary>The first level that was not won yet: the player's next one.</summary>
    MAXDONE = 2,
}
