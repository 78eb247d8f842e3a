namespace Engine;

/// <summary>The files that ship with the program, by their path below its content folder, such as "texts/names.xml", without regard to case.</summary>
public sealed class ContentFiles
{
    const string Folder = "content";

    readonly Dictionary<string, string> files = new(StringComparer.OrdinalIgnoreCase);

    public ContentFiles()
    {
        var root = Path.Combine(AppContext.BaseDirectory, Folder);
        if (!Directory.Exists(root)) return;
        foreach (var file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
            files[Path.GetRelativePath(root, file).Replace('\\', '/')] = file;
    }

    public bool Has(string path) => files.ContainsKey(path);

    /// <summary>Null and one line in the log when there is no such file.</summary>
    public string? Text(string path) => Find(path) is { } file ? File.ReadAllText(file) : null;

    /// <summary>Where the file lies on this machine; null and one line in the log when there is none.</summary>
    public string? Find(string path)
    {
        if (files.TryGetValue(path, out var file)) return file;
        Log.Warning($"There is no content file {path}.");
        return null;
    }
}
