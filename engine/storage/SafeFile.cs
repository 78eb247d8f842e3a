namespace Engine;

/// <summary>
/// Files that survive a power cut. A write goes to a temporary file that is flushed to disk and then takes the old one's place,
/// which is kept beside it as the previous generation.
/// </summary>
public static class SafeFile
{
    /// <summary>For so long a file may be in the hands of another program, such as a virus scanner.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(1), Pause = TimeSpan.FromMilliseconds(20);

    /// <summary>Reads the newest generation that the reader accepts. One that was read and can't be understood is logged and set aside.</summary>
    /// <exception cref="IOException">There is a file, but it can't be opened now.</exception>
    /// <exception cref="UnauthorizedAccessException">The same.</exception>
    public static T? Read<T>(string path, Func<byte[], T?> read) where T : class
    {
        path = Follow(path);
        var isDamaged = false;
        foreach (var file in (string[])[path, Previous(path)])
        {
            if (Open(file) is not { } content) continue;
            if (Understand(file, content, read) is { } state)
            {
                if (isDamaged) Host.One<Disk>().HasOlderState = true;
                return state;
            }
            isDamaged = true;
            SetAside(file);
        }
        return null;
    }

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        path = Follow(path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var fresh = path + ".new";
        using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path)) File.Move(path, Previous(path), true);
        File.Move(fresh, path, true);
    }

    /// <summary>The player may keep the file elsewhere and have a link in its place, which must stay one.</summary>
    static string Follow(string path) =>
        new FileInfo(path) is { LinkTarget: not null } link ? link.ResolveLinkTarget(returnFinalTarget: true)!.FullName : path;

    static string Previous(string path) => path + ".old";

    /// <summary>Null when there is no such file.</summary>
    static byte[]? Open(string file)
    {
        for (var left = Patience; ; left -= Pause)
            try
            {
                return File.ReadAllBytes(file);
            }
            catch (Exception exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
            {
                return null;
            }
            catch (Exception exception) when (left > TimeSpan.Zero && exception is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(Pause);
            }
    }

    static T? Understand<T>(string file, byte[] content, Func<byte[], T?> read) where T : class
    {
        try
        {
            if (read(content) is { } state) return state;
            Log.Error($"{file} is damaged.");
        }
        catch (Exception exception)
        {
            Log.Error($"{file} can't be understood: {exception.Message}");
        }
        return null;
    }

    static void SetAside(string file)
    {
        try
        {
            File.Move(file, file + ".damaged", true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} stays where it is: {exception.Message}");
        }
    }
}
