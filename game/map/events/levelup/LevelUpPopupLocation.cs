/// <summary>What the player has tapped to learn about the chest event.</summary>
public enum LevelUpPopupLocation
{
    /// <summary>The chest's button at the side of the map.</summary>
    ChestOnSide = 0,
    ChestOnLevel = 1,
    KeyOnLevel = 2,
}
