namespace Engine;

/// <summary>
/// Writes bits in as little room as they are likely. All of them are one number: each narrows the range in which it lies, a likely one
/// hardly, and a byte is written when the whole range begins with it.
/// </summary>
struct BitWriter() : IBits
{
    readonly List<byte> bytes = [];
    uint low, high = uint.MaxValue;

    public bool Pass(bool bit, ref Chance chance)
    {
        var middle = chance.Divide(low, high);
        (low, high) = bit ? (middle + 1, high) : (low, middle);
        chance.Learn(bit);
        for (; low >> 24 == high >> 24; (low, high) = (low << 8, high << 8 | byte.MaxValue)) bytes.Add((byte)(low >> 24));
        return bit;
    }

    /// <summary>A last byte names a number in the range. Behind it the reader finds nothing but zeros.</summary>
    public readonly byte[] End() => [.. bytes, (byte)((low >> 24) + 1)];
}
