namespace Engine;

/// <summary>A recorded sound: two channels, <see cref="Rate"/> samples a second, or half as many where that is enough.</summary>
public sealed class SoundClip
{
    public const int Rate = 44100;
    public const int Channels = 2;

    readonly Lazy<Task<byte[]>> code;

    /// <param name="code">As <see cref="SoundCode"/> writes it.</param>
    public SoundClip(string name, byte[] code) : this(name, SoundCode.ReadHeader(code), new(Task.FromResult(code))) { }

    SoundClip(string name, (int Rate, int Frames) header, Lazy<Task<byte[]>> code) =>
        (Name, Frames, Speed, this.code) = (name, header.Frames, header.Rate / (float)Rate, code);

    public string Name { get; }

    /// <summary>Pairs of samples.</summary>
    public int Frames { get; }

    public float Seconds => Frames / (Rate * Speed);

    /// <summary>Its frames for each that the loudspeaker plays.</summary>
    internal float Speed { get; }

    /// <summary>False while the file is still being read.</summary>
    internal bool IsReady => code.Value.IsCompletedSuccessfully;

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

    /// <summary>Gives a block of samples and those beside it. What is damaged is silent.</summary>
    internal void Read(int block, Span<short> window)
    {
        try
        {
            SoundCode.Read(code.Value.Result, block, window);
        }
        catch (ArgumentOutOfRangeException)
        {
            window.Clear();
        }
    }
}
