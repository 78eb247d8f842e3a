/*
 * Splits a 64-bit value over two int settings and joins the halves again on reading.
 */
namespace Core;

/// <summary>Stored as two numbers, its lower and its upper half.</summary>
public sealed class LocalSaveLong(string key, long defaultValue = 0) : LocalSaveObject<long>(key, defaultValue)
{
    string LowKey => Key + "_lowBits";
    string HighKey => Key + "_highBits";

    /// <summary>
    /// The uint cast keeps a negative low half, such as -1, from filling the upper 32 bits with
    /// ones.
    /// </summary>
    protected override long GetSavedValue(long defaultValue) =>
        (uint)Settings.GetInt(LowKey, (int)defaultValue) | (long)Settings.GetInt(HighKey, (int)(defaultValue >> 32)) << 32;

    protected override void SetValue(long newValue)
    {
        Settings.Set(LowKey, (int)newValue);
        Settings.Set(HighKey, (int)(newValue >> 32));
    }
}
