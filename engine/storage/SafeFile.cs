namespace Engine;

/// <summary>
/// Files that survive a power cut. A write goes to a temporary file that is flushed to disk and then takes the old one's place,
/// which is kept beside it as the previous generation.
/// </summary>
public static class SafeFile
{
    /// <summary>Reads the newest generation that the reader accepts. An unreadable file is logged and set aside.</summary>
    public static T? Read<T>(string path, Func<byte[], T?> read) where T : class
    {
        var isDamaged = false;
        foreach (var file in (string[])[path, Previous(path)])
        {
            if (!File.Exists(file)) continue;
            try
            {
                if (read(File.ReadAllBytes(file)) is { } content)
                {
                    if (isDamaged) Host.One<DiskHealth>().HasOlderState = true;
                    return content;
                }
                Log.Error($"{file} is damaged.");
            }
            catch (Exception exception)
            {
                Log.Error($"{file} can't be read: {exception.Message}");
            }
            isDamaged = true;
            SetAside(file);
        }
        return null;
    }

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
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

    static string Previous(string path) => path + ".old";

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
