using System.Buffers.Binary;
using System.Numerics;

namespace Engine;

/// <summary>Takes out what a <see cref="BitWriter"/> has put in. It looks eight bytes ahead.</summary>
ref struct BitReader(ReadOnlySpan<byte> bytes)
{
    /// <summary>The unset bits before a number that it can count.</summary>
    public const int LongestRun = 40;

    readonly ReadOnlySpan<byte> bytes = bytes;
    int place;

    readonly ulong Ahead => BinaryPrimitives.ReadUInt64LittleEndian(bytes[(place >> 3)..]) >> (place & 7);

    public int Take(int width)
    {
        var number = (int)Ahead & ((1 << width) - 1);
        place += width;
        return number;
    }

    /// <summary>Takes a number whose lowest bits, as many as the width, stand as they are; how often they ran over, unset bits before them say.</summary>
    public int TakeOpen(int width)
    {
        var ahead = Ahead;
        var run = BitOperations.TrailingZeroCount(ahead);
        place += run + 1 + width;
        return run << width | (int)(ahead >> run + 1) & ((1 << width) - 1);
    }
}
