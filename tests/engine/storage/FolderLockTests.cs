using Engine;

namespace Tests;

public sealed class FolderLockTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public void A_folder_serves_one_copy_at_a_time()
    {
        using (var first = FolderLock.Take(folder))
        {
            Assert.NotNull(first);
            Assert.Null(FolderLock.Take(folder));
            using var elsewhere = FolderLock.Take(Path.Combine(folder, "another"));
            Assert.NotNull(elsewhere);
        }
        using var next = FolderLock.Take(folder);
        Assert.NotNull(next);
    }

    [Fact]
    public void Where_no_lock_can_be_made_nobody_is_kept_out()
    {
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        Assert.NotNull(FolderLock.Take(file));
        Assert.NotNull(FolderLock.Take(file));
    }

    public void Dispose() => Directory.Delete(folder, true);
}
