using System.Globalization;

namespace Orvane;

/// <summary>Dates as the server's documents and the event files write them, to the second and without a time zone.</summary>
public static class ParseDateHelper
{
    const string DATE_TIME_FORMAT = "yyyy/MM/dd HH:mm:ss";

    /// <summary>The default stands in for a text that is no such date; the earliest date when none is given.</summary>
    public static DateTime GetTime(string text, DateTime defaultValue = default) =>
        DateTime.TryParseExact(text, DATE_TIME_FORMAT, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : defaultValue;

    public static string TimeToString(DateTime time) => time.ToString(DATE_TIME_FORMAT, CultureInfo.InvariantCulture);
}
