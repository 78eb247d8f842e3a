namespace Core.UI;

/// <summary>Shows the level that is played, with its goals, moves and boosters around the board.</summary>
public sealed class LocationScreen : DataContextScreen<Location>;
