/// <summary>Hears what players do. No analytics service is connected on a desktop, so its events end here.</summary>
public sealed class StatisticController
{
    public void LogEvent(string key, Dictionary<string, object?>? parameters = null) { }
}
