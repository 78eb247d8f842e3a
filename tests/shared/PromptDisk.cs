using Engine;

namespace Tests;

/// <summary>A disk that is as fast as the test, which steps through minutes in a moment.</summary>
public sealed class PromptDisk : Disk
{
    protected override Task Begin(Action work)
    {
        work();
        return Task.CompletedTask;
    }
}
