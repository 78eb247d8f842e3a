using System.Text.Json;

namespace Engine;

/// <summary>
/// Small stored values by key. They live in memory; the disk sees them at most once a second, when the program is paused and when it ends.
/// </summary>
public sealed class Settings : IDisposable
{
    const float WriteEvery = 1;

    readonly Host host;
    readonly string? path;
    readonly Dictionary<string, object> values = [];
    bool isWriting;
    Task written = Task.CompletedTask;

    /// <summary>Settings of the current host that are forgotten after the run.</summary>
    public Settings() : this(Host.Current, null) { }

    /// <summary>Reads the stored values of a file; without a path nothing is kept after the run.</summary>
    public Settings(Host host, string? path)
    {
        (this.host, this.path) = (host, path);
        if (path == null || SafeFile.Read(path, Parse) is not { } stored) return;
        foreach (var (key, value) in stored) values[key] = value;
    }

    public IEnumerable<string> Keys => values.Keys;

    public bool Has(string key) => values.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) => values.GetValueOrDefault(key) is int value ? value : otherwise;

    public float GetFloat(string key, float otherwise = 0) => values.GetValueOrDefault(key) is float value ? value : otherwise;

    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key) as string ?? otherwise;

    public void Set(string key, int value) => Store(key, value);

    public void Set(string key, float value) => Store(key, value);

    public void Set(string key, string value) => Store(key, value);

    public void Remove(string key)
    {
        if (values.Remove(key)) WriteSoon();
    }

    public void Clear()
    {
        values.Clear();
        WriteSoon();
    }

    /// <summary>Brings everything to disk before it returns.</summary>
    public void Flush()
    {
        written.Wait();
        if (path != null && isWriting) Write(Snapshot());
        isWriting = false;
    }

    public void Dispose() => Flush();

    void Store(string key, object value)
    {
        if (values.TryGetValue(key, out var old) && old.Equals(value)) return;
        values[key] = value;
        WriteSoon();
    }

    void WriteSoon()
    {
        if (isWriting || path == null) return;
        isWriting = true;
        host.Tweens.Call(WriteEvery, WriteNow).InRealTime();
    }

    void WriteNow()
    {
        if (!isWriting) return;
        isWriting = false;
        var snapshot = Snapshot();
        written = written.ContinueWith(_ => Write(snapshot), TaskScheduler.Default);
    }

    byte[] Snapshot() => JsonSerializer.SerializeToUtf8Bytes(values.ToDictionary(entry => entry.Key, entry => Encode(entry.Value)));

    void Write(byte[] content)
    {
        try
        {
            SafeFile.Write(path!, content);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            host.Post(() => Log.Error($"The settings can't be written: {exception.Message}"));
        }
    }

    /// <summary>The type stands before the value: "i:5", "f:0.5", "t:text".</summary>
    static string Encode(object value) => value switch
    {
        int number => FormattableString.Invariant($"i:{number}"),
        float number => FormattableString.Invariant($"f:{number:R}"),
        _ => $"t:{value}",
    };

    static Dictionary<string, object>? Parse(byte[] content) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(content)?.ToDictionary(entry => entry.Key, entry => Decode(entry.Value));

    static object Decode(string text) => text[..2] switch
    {
        "i:" => int.Parse(text[2..], System.Globalization.CultureInfo.InvariantCulture),
        "f:" => float.Parse(text[2..], System.Globalization.CultureInfo.InvariantCulture),
        _ => text[2..],
    };
}
