using System.Globalization;

namespace Core;

/// <summary>Stored to the second, without a time zone: the caller knows whether it is local time.</summary>
public sealed class LocalSaveDateTime(string key, DateTime defaultValue = default) : LocalSaveObject<DateTime>(key, defaultValue)
{
    const string StoredFormat = "yyyyMMddHHmmss";

    /// <summary>What lies later than it can was noted by a clock that was wrong, and nothing should wait for that day.</summary>
    public void Limit(DateTime latest)
    {
        if (Value > latest) Value = latest;
    }

    protected override DateTime GetSavedValue(DateTime defaultValue)
    {
        if (!Settings.Has(Key)) return defaultValue;
        var text = Settings.GetText(Key);
        if (GetDateFromTimestamp(text) is { } date) return date;
        Log.Warning($"The stored date {Key} is damaged: \"{text}\".");
        return defaultValue;
    }

    protected override void SetValue(DateTime newValue) => Settings.Set(Key, GetTimestamp(newValue));

    public override string ToString() => Value.ToString("yyyy_MM_dd_HH:mm", CultureInfo.InvariantCulture);

    static string GetTimestamp(DateTime value) => value.ToString(StoredFormat, CultureInfo.InvariantCulture);

    /// <summary>Older texts may end before the seconds.</summary>
    static DateTime? GetDateFromTimestamp(string text) =>
        DateTime.TryParseExact(text.PadRight(StoredFormat.Length, '0'), StoredFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? date
            : null;
}
