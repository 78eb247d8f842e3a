namespace Engine;

/// <summary>
/// Takes out what a <see cref="BitWriter"/> has put in, as long as it has learned the same chances. Behind the end all bits are unset.
/// </summary>
struct BitReader : IBits
{
    readonly byte[] bytes;
    readonly int end;
    int place;
    uint low, high = uint.MaxValue, number;

    public BitReader(byte[] bytes, int start, int end)
    {
        (this.bytes, place, this.end) = (bytes, start, end);
        for (var i = 0; i < sizeof(uint); i++) number = number << 8 | Next();
    }

    public bool Pass(bool _, ref Chance chance)
    {
        var middle = chance.Divide(low, high);
        var bit = number > middle;
        (low, high) = bit ? (middle + 1, high) : (low, middle);
        chance.Learn(bit);
        for (; low >> 24 == high >> 24; (low, high, number) = (low << 8, high << 8 | byte.MaxValue, number << 8 | Next())) { }
        return bit;
    }

    byte Next() => place < end ? bytes[place++] : (byte)0;
}
