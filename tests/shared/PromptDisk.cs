using Engine;

namespace Tests;

/// <summary>A disk that is as fast as the test, which steps through minutes in a moment.</summary>
public sealed class PromptDisk : Disk
{
    /// <summary>After so many more the machine has no power, and the game doesn't know it.</summary>
    public int FilesLeft { get; set; } = int.MaxValue;

    protected override Task Begin(Action work)
    {
        work();
        return Task.CompletedTask;
    }

    protected override void Save(string path, byte[] content)
    {
        if (FilesLeft-- > 0) base.Save(path, content);
    }
}
