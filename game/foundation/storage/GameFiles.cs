using System.Text;

namespace Core;

/// <summary>The game's own files by name. Without a folder they live in memory, and only for this run.</summary>
public sealed class GameFiles(string? folder)
{
    readonly Dictionary<string, byte[]> memory = [];

    public GameFiles() : this(null) { }

    public bool Has(string name) => folder == null ? memory.ContainsKey(name) : File.Exists(PathOf(name));

    /// <summary>The newest whole state of the file that the reader accepts, or null.</summary>
    public T? Read<T>(string name, Func<byte[], T?> read) where T : class
    {
        if (folder != null) return Host.One<Disk>().Read(PathOf(name), read);
        return memory.TryGetValue(name, out var content) ? read(content) : null;
    }

    public string? ReadText(string name) => Read(name, Encoding.UTF8.GetString);

    /// <summary>The game goes on meanwhile. After a crash or a power cut the file holds either the old content or the new one.</summary>
    public void Write(string name, byte[] content)
    {
        if (folder == null)
        {
            memory[name] = content;
            return;
        }
        var path = PathOf(name);
        Host.One<Disk>().Write(path, () => content);
    }

    public void WriteText(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>Local time of the last write, or null when there is no such file.</summary>
    public DateTime? Written(string name) => folder != null && File.Exists(PathOf(name)) ? File.GetLastWriteTime(PathOf(name)) : null;

    /// <summary>Names partly come from servers, so nothing in them may lead out of the folder. They may lead into folders below it.</summary>
    string PathOf(string name)
    {
        if (!name.Split('/').All(IsPlain)) throw new ArgumentException($"\"{name}\" is no file name.", nameof(name));
        return Path.Combine(folder!, name);
    }

    /// <summary>A name that can do no harm in a path or an address, wherever it comes from.</summary>
    public static bool IsPlain(string part) =>
        part.Length > 0 && !part.StartsWith('.') && part.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.');
}
