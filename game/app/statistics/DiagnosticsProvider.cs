using System.Globalization;

/// <summary>Writes what players do to the diagnostics log and, for the debug console, to the program's own.</summary>
public sealed class DiagnosticsProvider : IStatisticProvider
{
    public void LogEvent(string key, IReadOnlyDictionary<string, object?> parameters)
    {
        var values = parameters.Select(static entry => string.Create(CultureInfo.InvariantCulture, $"{entry.Key}={entry.Value}"));
        Write("Log Event " + string.Join(' ', values.Prepend(key)));
    }

    public void LogPurchase(string product, decimal price) => Write("Log Purchase: id-" + product);

    static void Write(string line)
    {
        App.Models.HiddenInfo.AddLog(HiddenInfoSource.AppsFlyer, line);
        Log.Info(line);
    }
}
