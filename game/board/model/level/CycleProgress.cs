namespace Loc.Models.Progress;

/// <summary>What has happened in the current move.</summary>
public sealed class CycleProgress
{
    /// <summary>Elements hit, by kind.</summary>
    public AutoProgress<ElementType> TotalShootedElements { get; } = new();
}
