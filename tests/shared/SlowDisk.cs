using Engine;

namespace Tests;

/// <summary>A disk that takes nothing until it may.</summary>
public sealed class SlowDisk : Disk
{
    public ManualResetEventSlim MayWrite { get; } = new();

    protected override void Save(string path, byte[] content)
    {
        MayWrite.Wait();
        base.Save(path, content);
    }
}
