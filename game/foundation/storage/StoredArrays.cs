using System.Buffers.Binary;

namespace Core;

/// <summary>
/// Lists in the stored settings. Numbers are Base64 of a type byte and four bytes each, the lowest first. Texts are Base64 of a type byte
/// and the length of each, then a bar and all texts without anything between them.
/// </summary>
public static class StoredArrays
{
    const byte Numbers = 1, Texts = 3;

    public static void Set(this Settings settings, string key, IReadOnlyCollection<int> values)
    {
        var block = new byte[1 + values.Count * sizeof(int)];
        block[0] = Numbers;
        var at = 1;
        foreach (var value in values)
        {
            BinaryPrimitives.WriteInt32LittleEndian(block.AsSpan(at), value);
            at += sizeof(int);
        }
        settings.Set(key, Convert.ToBase64String(block));
    }

    /// <summary>Keeps what was stored, and logs an error, when one of the texts is missing or too long.</summary>
    public static void Set(this Settings settings, string key, IReadOnlyCollection<string> values)
    {
        if (values.Any(static value => value == null))
        {
            Log.Error("Can't save null entries in the string array when setting " + key);
            return;
        }
        if (values.Any(static value => value.Length > byte.MaxValue))
        {
            Log.Error("Strings cannot be longer than 255 characters when setting " + key);
            return;
        }
        byte[] block = [Texts, .. values.Select(static value => (byte)value.Length)];
        settings.Set(key, Convert.ToBase64String(block) + "|" + string.Concat(values));
    }

    /// <summary>An empty list when nothing is stored, or when it is damaged, which is logged.</summary>
    public static List<int> GetNumbers(this Settings settings, string key)
    {
        if (!settings.Has(key)) return [];
        var block = Decode(settings.GetText(key));
        if (block.Length % sizeof(int) != 1) return Corrupt<int>(key);
        if (block[0] != Numbers) return Mistyped<int>(key, " is not a Int32 array");
        var values = new List<int>(block.Length / sizeof(int));
        for (var at = 1; at < block.Length; at += sizeof(int)) values.Add(BinaryPrimitives.ReadInt32LittleEndian(block.AsSpan(at)));
        return values;
    }

    public static List<string> GetTexts(this Settings settings, string key)
    {
        if (!settings.Has(key)) return [];
        var text = settings.GetText(key);
        var bar = text.IndexOf('|');
        if (bar < 0 || Decode(text[..bar]) is not { Length: > 0 } block) return Corrupt<string>(key);
        if (block[0] != Texts) return Mistyped<string>(key, " is not a string array");
        var values = new List<string>(block.Length - 1);
        var at = bar + 1;
        foreach (var length in block.AsSpan(1))
        {
            if (at + length > text.Length) return Corrupt<string>(key);
            values.Add(text.Substring(at, length));
            at += length;
        }
        return values;
    }

    static byte[] Decode(string text)
    {
        var block = new byte[text.Length];
        return Convert.TryFromBase64String(text, block, out var length) ? block[..length] : [];
    }

    static List<T> Corrupt<T>(string key) => Mistyped<T>("Corrupt preference file for " + key, "");

    static List<T> Mistyped<T>(string key, string problem)
    {
        Log.Error(key + problem);
        return [];
    }
}
