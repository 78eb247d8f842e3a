/// <summary>The key on the map.</summary>
public sealed class LevelUpKeyOnMapProgress
{
    public int KeyPositionLevel { get; set; }

    /// <summary>It is placed, but the player has not seen it come.</summary>
    public bool KeyShouldAppear { get; set; }

    /// <summary>The first key to this chest; later ones replace a lost one.</summary>
    public bool IsFirstKey { get; set; }

    /// <summary>Local time.</summary>
    public string KeyCloseTime { get; set; } = "";

    /// <summary>The player has reached the key.</summary>
    public bool ChestShouldOpen { get; set; }
}
