namespace Engine;

/// <summary>The way of a sound's bits, into a file or out of it. What stands there is described once for both.</summary>
interface IBits
{
    /// <summary>Writes the bit; or reads one, whatever was given, and returns it.</summary>
    /// <param name="chance">What both ways know so far about this bit.</param>
    bool Pass(bool bit, ref Chance chance);
}
