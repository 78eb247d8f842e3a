/// <summary>
/// Sorts the life count of LivesData: 0 is Empty, 1 to 4 Enable, 5 Full.
/// </summary>
public enum LivesState
{
    Empty = 0,
    Enable = 1,
    Full = 2,
}
