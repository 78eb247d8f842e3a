namespace Engine;

/// <summary>
/// Keeps two copies of a program from writing over each other's files. The system itself takes the lock away from a process that ends,
/// however it ends.
/// </summary>
public sealed class FolderLock : IDisposable
{
    const string FileName = "lock";

    /// <summary>The errors by which Linux, macOS and Windows say that somebody else holds the file.</summary>
    static readonly int[] Held = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream? file;

    FolderLock(FileStream? file) => this.file = file;

    /// <summary>The folder is no longer there, as when its drive was pulled. One that was made anew in its place is another.</summary>
    public bool IsGone => file != null && !File.Exists(file.Name);

    /// <summary>Null when another copy works in this folder. A folder in which no lock can be made keeps nobody out.</summary>
    public static FolderLock? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(new FileStream(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException exception) when (Held.Contains(exception.HResult))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return new(null);
        }
    }

    public void Dispose() => file?.Dispose();
}
