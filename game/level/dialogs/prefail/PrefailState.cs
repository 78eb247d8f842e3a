public enum PrefailState
{
    /// <summary>Five more moves are on offer.</summary>
    Continue = 0,

    /// <summary>The player is asked whether to leave the level for good.</summary>
    Exit = 1,
}
