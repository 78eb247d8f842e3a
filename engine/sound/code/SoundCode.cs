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
        var chapters = new SoundWriter(Lay(left, right, 1, loops), Lay(left, right, -1, loops)).Write().ToList();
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

    /// <summary>The sum or the difference of both channels, with a block on both sides, into which the first and the last one fade.</summary>
    static float[] Lay(float[] left, float[] right, int sign, bool loops)
    {
        var laid = new float[((left.Length + Block - 1) / Block + 2) * Block];
        for (var i = 0; i < left.Length; i++) laid[Block + i] = (left[i] + sign * right[i]) * Half;
        if (!loops || left.Length == 0) return laid;
        for (var i = Block - 1; i >= 0; i--) laid[i] = laid[i + left.Length];
        for (var i = Block + left.Length; i < laid.Length; i++) laid[i] = laid[i - left.Length];
        return laid;
    }

    /// <returns>The number of frames.</returns>
    public static int ReadHeader(ReadOnlySpan<byte> code)
    {
        if (code.Length < Header || BinaryPrimitives.ReadInt32LittleEndian(code) != Mark) throw new InvalidDataException("This is no sound.");
        return BinaryPrimitives.ReadInt32LittleEndian(code[sizeof(int)..]) is >= 0 and var frames
            ? frames
            : throw new InvalidDataException("This sound is damaged.");
    }

    /// <summary>The blocks from a chapter's first one on; of a chapter that isn't whole there is nothing.</summary>
    internal static BitReader OpenChapter(byte[] code, int chapter)
    {
        var entry = Header + chapter * sizeof(int);
        if (entry + 2 * sizeof(int) > code.Length) return new([], 0, 0);
        var (start, end) =
            (BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(entry)), BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(entry + sizeof(int))));
        return start >= 0 && end <= code.Length ? new(code, start, end) : new([], 0, 0);
    }
}
