/// <summary>What every stored value can do whatever its type.</summary>
public interface IStoredValue
{
    /// <summary>Takes the value that it had before anything was stored.</summary>
    void Reset();
}
