namespace Core;

/// <summary>What every stored value can do whatever its type.</summary>
public interface IStoredValue
{
    /// <summary>Takes the value that it had before anything was stored.</summary>
    void Reset();

    /// <summary>Stores the value also when it was never changed: for one that could not be worked out again later.</summary>
    void Keep();
}
