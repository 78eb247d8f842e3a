namespace Core;

/// <summary>The boosters that a player can use on the board.</summary>
public enum BoosterType
{
    None = 0,
    HummerBooster = 1,
    BombBooster = 2,
    ColorBooster = 3,
}
