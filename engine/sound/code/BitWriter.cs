namespace Engine;

/// <summary>Puts numbers of any width one after the other.</summary>
sealed class BitWriter
{
    readonly List<byte> bytes = [];
    int free;

    /// <summary>Adds the lowest bits of a number.</summary>
    public void Add(long number, int width)
    {
        for (; width > 0; free--, width--, number >>= 1)
        {
            if (free == 0)
            {
                bytes.Add(0);
                free = 8;
            }
            bytes[^1] |= (byte)((number & 1) << (8 - free));
        }
    }

    /// <summary>Adds a number that may take more bits than the width, but is seldom much larger.</summary>
    public void AddOpen(int number, int width)
    {
        var run = number >> width;
        Add(1L << run, run + 1);
        Add(number, width);
    }

    public byte[] ToArray() => [.. bytes];
}
