using Engine;

namespace Tests;

/// <summary>A disk that takes nothing until it may.</summary>
public sealed class SlowDisk : Disk
{
    /// <summary>A test that has failed meanwhile must still end.</summary>
    static readonly TimeSpan Longest = TimeSpan.FromSeconds(30);

    public ManualResetEventSlim MayWrite { get; } = new();

    protected override void Save(string path, byte[] content)
    {
        MayWrite.Wait(Longest);
        base.Save(path, content);
    }
}
