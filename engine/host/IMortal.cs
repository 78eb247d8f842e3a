namespace Engine;

/// <summary>Something that can be destroyed while others still hold it; once it is, it counts as missing everywhere.</summary>
public interface IMortal
{
    bool IsAlive { get; }
}
