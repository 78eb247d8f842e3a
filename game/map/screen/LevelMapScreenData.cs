/// <summary>
/// Where the player comes from: a level that has just been won, or anywhere else. The map keeps it until all that belongs to the win was shown.
/// </summary>
public sealed class LevelMapScreenData
{
    public bool fromLevelComplete { get; set; }

    /// <summary>The level just played.</summary>
    public int levelNum { get; set; }
}
