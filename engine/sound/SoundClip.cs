using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A recorded sound: two channels of 16 bits, <see cref="Rate"/> samples a second, or half as many where that is enough.</summary>
public sealed class SoundClip
{
    public const int Rate = 44100;
    public const int Channels = 2;

    const int Header = 44;

    readonly string? path;
    volatile short[]? samples;
    int isAsked;

    /// <param name="samples">Left and right in turn.</param>
    public SoundClip(string name, short[] samples) : this(name, samples.Length / Channels, 1) => this.samples = samples;

    SoundClip(string name, int frames, float speed, string? path = null) => (Name, Frames, Speed, this.path) = (name, frames, speed, path);

    public string Name { get; }

    /// <summary>Pairs of samples.</summary>
    public int Frames { get; }

    public float Seconds => Frames / (Rate * Speed);

    /// <summary>Its frames for each that the loudspeaker plays.</summary>
    internal float Speed { get; }

    /// <summary>Null while the file is still being read.</summary>
    internal short[]? Samples
    {
        get
        {
            if (samples == null) Prepare();
            return samples;
        }
    }

    /// <summary>Opens a WAV file. Its length is known at once; the samples are read when somebody wants to hear them.</summary>
    public static SoundClip Open(string name, string path)
    {
        Span<byte> header = stackalloc byte[Header];
        using var file = File.OpenRead(path);
        file.ReadExactly(header);
        var rate = BinaryPrimitives.ReadInt32LittleEndian(header[24..]);
        if (!header[..4].SequenceEqual("RIFF"u8) || !header[36..40].SequenceEqual("data"u8) || header[20] != 1
            || header[22] != Channels || rate is not (Rate or Rate / 2) || header[34] != 16)
            throw new InvalidDataException($"Only WAV files of {Channels} channels, 16 bits and {Rate} or {Rate / 2} samples a second can be played.");
        return new(name, (int)((file.Length - Header) / (Channels * sizeof(short))), rate / (float)Rate, path);
    }

    /// <summary>Begins to read the samples on another thread, since music takes longer than a step.</summary>
    internal void Prepare()
    {
        if (path != null && Interlocked.Exchange(ref isAsked, 1) == 0) Task.Run(() => Read(path));
    }

    void Read(string path)
    {
        using var file = File.OpenRead(path);
        file.Position = Header;
        var read = new short[Frames * Channels];
        file.ReadAtLeast(MemoryMarshal.AsBytes(read.AsSpan()), read.Length * sizeof(short), throwOnEndOfStream: false);
        samples = read;
    }
}
