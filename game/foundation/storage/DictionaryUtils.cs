namespace Core;

/// <summary>Typed access to the text-keyed dictionaries of the server's documents.</summary>
public static class DictionaryUtils
{
    /// <summary>Throws when the key is missing or its value is of another kind.</summary>
    public static T Get<T>(this IReadOnlyDictionary<string, object?> target, string key) => Json.Convert<T>(target[key]);

    /// <summary>The default also stands in for a value of another kind.</summary>
    public static T SafeGet<T>(this IReadOnlyDictionary<string, object?> target, string key, T defValue)
    {
        if (!target.TryGetValue(key, out var value) || value == null) return defValue;
        try
        {
            return Json.Convert<T>(value);
        }
        catch (Exception exception) when (exception is InvalidCastException or FormatException or OverflowException)
        {
            return defValue;
        }
    }

    public static Dictionary<string, object?>? GetDictByKey(this IReadOnlyDictionary<string, object?> target, string key) =>
        target.GetValueOrDefault(key) as Dictionary<string, object?>;

    /// <summary>Keeps a value that is there already.</summary>
    public static void SafeAdd(this Dictionary<string, object?> target, string key, object? value) => target.TryAdd(key, value);
}
