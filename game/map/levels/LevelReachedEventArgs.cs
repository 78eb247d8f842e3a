/// <summary>A level of the map that was reached or chosen.</summary>
/// <param name="world">The part of the map that it lies in, -1 when that does not matter.</param>
public sealed class LevelReachedEventArgs(int number, int world = -1) : EventArgs
{
    public int Number => number;
    public int World => world;
}
