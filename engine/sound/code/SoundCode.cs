using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// How sounds lie on disk and in memory: in a twentieth of the room that plain samples take, and quickly read while they are played. Of each
/// block it is written which waves it is made of, as exactly as the ear hears beside what else sounds there.
/// </summary>
public static class SoundCode
{
    /// <summary>Frames that are read at once, 23 ms.</summary>
    public const int Block = 1024;

    /// <summary>Bytes of the mark and the number of frames.</summary>
    public const int Header = 8;

    /// <summary>Blocks that can only be read one after the other. A start in the middle goes back to the first of them.</summary>
    internal const int Chapter = 32;

    /// <summary>Keeps the middle of two equal channels as strong as both are together, and the way back the same.</summary>
    internal static readonly float Half = MathF.Sqrt(.5f);

    const int Mark = 0x32444E53; // "SND2"

    /// <param name="loops">Before the start and behind the end lies the other end, not silence.</param>
    public static byte[] Write(float[] left, float[] right, bool loops)
    {
        // With a block on both sides, into which the first and the last one fade.
        var channels = new float[SoundBlock.Channels][];
        var length = ((left.Length + SoundCode.Block - 1) / SoundCode.Block + 2) * SoundCode.Block;
        for (var channel = 0; channel < channels.Length; channel++)
        {
            channels[channel] = new float[length];
            for (var i = 0; i < length; i++)
            {
                var frame = i - SoundCode.Block;
                if (loops && left.Length > 0) frame = (frame % left.Length + left.Length) % left.Length;
                if (frame >= 0 && frame < left.Length) channels[channel][i] = (left[frame] + (channel == 0 ? right[frame] : -right[frame])) * Half;
            }
        }
        var chapters = new SoundWriter(channels).Write().ToList();
        using var code = new MemoryStream();
        using var file = new BinaryWriter(code);
        file.Write(Mark);
        file.Write(left.Length);
        var start = Header + (chapters.Count + 1) * sizeof(int);
        file.Write(start);
        foreach (var chapter in chapters) file.Write(start += chapter.Length);
        foreach (var chapter in chapters) file.Write(chapter);
        return code.ToArray();
    }

    /// <returns>The number of frames.</returns>
    public static int ReadHeader(ReadOnlySpan<byte> code)
    {
        if (code.Length < Header || BinaryPrimitives.ReadInt32LittleEndian(code) != Mark) throw new InvalidDataException("This is no sound.");
        return BinaryPrimitives.ReadInt32LittleEndian(code[sizeof(int)..]) is >= 0 and var frames ? frames : throw new InvalidDataException("This sound is damaged.");
    }

    /// <summary>The blocks from a chapter's first one on; of a chapter that isn't whole there is nothing.</summary>
    internal static BitReader OpenChapter(byte[] code, int chapter)
    {
        var entry = Header + chapter * sizeof(int);
        if (entry + 2 * sizeof(int) > code.Length) return new([], 0, 0);
        var (start, end) = (BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(entry)), BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(entry + sizeof(int))));
        return start >= 0 && end <= code.Length ? new(code, start, end) : new([], 0, 0);
    }
}
