/// <summary>The steps of the chest event, in their order. The values are stored.</summary>
public enum LevelUpEventState
{
    Inactive = 0,

    /// <summary>A chest waits on a level ahead of the player.</summary>
    ChestOnMap = 1,

    /// <summary>The player has the chest and looks for its key.</summary>
    KeyOnMap = 2,

    /// <summary>The key was not reached in time; another will come.</summary>
    KeyExpired = 3,
    ChestOpened = 4,
}
