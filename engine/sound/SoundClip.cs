namespace Engine;

/// <summary>A recorded sound: two channels, <see cref="Rate"/> samples a second.</summary>
public sealed class SoundClip
{
    public const int Rate = 44100;
    public const int Channels = 2;

    readonly Lazy<Task<byte[]>> code;

    /// <param name="code">As <see cref="SoundCode"/> writes it.</param>
    public SoundClip(string name, byte[] code) : this(name, SoundCode.ReadHeader(code), new(Task.FromResult(code))) { }

    SoundClip(string name, int frames, Lazy<Task<byte[]>> code) => (Name, Frames, this.code) = (name, frames, code);

    public string Name { get; }

    /// <summary>Pairs of samples.</summary>
    public int Frames { get; }

    public float Seconds => Frames / (float)Rate;

    /// <summary>False while the file is still being read.</summary>
    internal bool IsReady => code.Value.IsCompletedSuccessfully;

    public static SoundClip Silent(string name) => new(name, 0, new(Task.FromResult<byte[]>([])));

    /// <summary>Opens a file. Its length is known at once; the rest is read when somebody wants to hear it.</summary>
    public static SoundClip Open(string name, string path)
    {
        Span<byte> header = stackalloc byte[SoundCode.Header];
        using var file = File.OpenRead(path);
        file.ReadAtLeast(header, header.Length, throwOnEndOfStream: false);
        return new(name, SoundCode.ReadHeader(header), new(() => Task.Run(() => File.ReadAllBytes(path))));
    }

    /// <summary>Begins to read the file on another thread, since that can take longer than a step.</summary>
    internal Task Prepare() => code.Value;

    /// <summary>For each time that it is played, as soon as it is ready.</summary>
    internal SoundReader Read() => new(code.Value.Result);
}
