namespace Engine;

/// <summary>How likely a bit is set, learned from those that stood in its place before.</summary>
/// <param name="share">At first, from 0 to 1.</param>
struct Chance(double share)
{
    const int Whole = 1 << 16, Least = 40;

    /// <summary>Each bit moves the chance by half of the way at first, and by a sixteenth once there were enough.</summary>
    const int Slowest = 4, BitsOfPace = 4;

    ushort set = (ushort)Math.Clamp(share * Whole, Least, Whole - Least);
    byte seen;

    /// <summary>Divides a range of numbers as the chances stand: up to here an unset bit is meant, above it a set one.</summary>
    public readonly uint Divide(uint low, uint high) => low + (uint)((ulong)(high - low) * (uint)(Whole - set) >> 16);

    public void Learn(bool bit)
    {
        var pace = 1 + seen / BitsOfPace;
        if (pace < Slowest) seen++;
        if (bit) set += (ushort)(Whole - Least - set >> pace);
        else set -= (ushort)(set - Least >> pace);
    }
}
