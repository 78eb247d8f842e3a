/// <summary>The chest on the map.</summary>
public sealed class LevelUpChestOnMapProgress
{
    /// <summary>It is placed, but the player has not seen it come.</summary>
    public bool ChestShouldAppear { get; set; }
    public int ChestPositionLevel { get; set; }

    /// <summary>UTC.</summary>
    public string DateChestAppear { get; set; } = "";
}
