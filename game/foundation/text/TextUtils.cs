using System.Globalization;

namespace Core;

/// <summary>Numbers, times and texts as the player sees them.</summary>
public static partial class TextUtils
{
    /// <summary>Groups of three digits with a space that no line breaks at.</summary>
    public static readonly NumberFormatInfo Spaced = new() { NumberGroupSeparator = "\u00A0", NumberDecimalDigits = 0 };

    public static string Format(int score) => score.ToString(CultureInfo.InvariantCulture);

    public static string FormatWithSpacing(int value) => value.ToString("N", Spaced);

    public static string Shorten(string text, int maxChars)
    {
        maxChars = Math.Max(maxChars, 0);
        return text.Length > maxChars ? text[..maxChars] + "..." : text;
    }

    /// <summary>
    /// From so many days on, the whole days and the given word for them; below that hours, minutes and seconds, without hours when there are none.
    /// </summary>
    [Spare] public static string ToTime(TimeSpan ts, string localization, int daysToShow)
    {
        if (ts < TimeSpan.Zero) ts = TimeSpan.Zero;
        if (ts.TotalDays >= daysToShow) return $"{ts.Days} {localization}";
        var hours = (int)ts.TotalHours;
        return (hours > 0 ? $"{hours}:" : "") + $"{ts.Minutes:00}:{ts.Seconds:00}";
    }

    /// <summary>All hours, with two digits at least, then minutes and seconds.</summary>
    public static string ToHours(TimeSpan span) => $"{(int)span.TotalHours:00}:{span.Minutes:00}:{span.Seconds:00}";

    /// <summary>The number in the text (0 when there is none), held within the limits.</summary>
    public static int Parse2Int(string? value, int minValue, int maxValue) => Math.Clamp(StringUtil.ToInt(value), minValue, maxValue);

    [Spare] public static float Parse2Float(string? value, float minValue, float maxValue) =>
        Math.Clamp(float.TryParse(value, CultureInfo.InvariantCulture, out var number) && !float.IsNaN(number) ? number : 0, minValue, maxValue);

    /// <summary>The index of the value; 0 also when it is not there.</summary>
    public static int FindValue(List<string> list, string value) => Math.Max(list.IndexOf(value), 0);
}
