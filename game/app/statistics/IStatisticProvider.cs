/// <summary>A service that wants to know what players do.</summary>
public interface IStatisticProvider
{
    void LogEvent(string key, IReadOnlyDictionary<string, object?> parameters);

    /// <param name="product">Its name at the platform that took the money.</param>
    /// <param name="price">In US dollars.</param>
    void LogPurchase(string product, decimal price);
}
