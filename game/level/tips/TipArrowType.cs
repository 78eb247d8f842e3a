/// <summary>What the tutorial's hand does. Its clips have these names.</summary>
public enum TipArrowType
{
    None = 0,
    move_down = 1,
    move_left = 2,
    double_tap = 3,
}
