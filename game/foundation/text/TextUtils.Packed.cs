using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Core;

/// <content>Packed text is the number of its UTF-8 bytes (4 bytes, the lowest first) and a GZip stream of them, all in Base64.</content>
public static partial class TextUtils
{
    const int HeaderSize = 4;

    /// <summary>No text of the game comes near this; a larger length is damage.</summary>
    const int MaxSize = 64 << 20;

    public static string CompressString(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        using var packed = new MemoryStream();
        Span<byte> header = stackalloc byte[HeaderSize];
        BinaryPrimitives.WriteInt32LittleEndian(header, bytes.Length);
        packed.Write(header);
        using (var zip = new GZipStream(packed, CompressionLevel.Optimal, leaveOpen: true)) zip.Write(bytes);
        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    /// <summary>Throws a <see cref="FormatException"/> or an <see cref="InvalidDataException"/> when the text is damaged.</summary>
    public static string DecompressString(string compressedText)
    {
        var packed = Convert.FromBase64String(compressedText);
        if (packed.Length < HeaderSize) throw new InvalidDataException("The packed text has no length.");
        var size = BinaryPrimitives.ReadInt32LittleEndian(packed);
        if (size is < 0 or > MaxSize) throw new InvalidDataException($"The packed text can't have {size} bytes.");
        using var zip = new GZipStream(new MemoryStream(packed, HeaderSize, packed.Length - HeaderSize), CompressionMode.Decompress);
        using var text = new MemoryStream();
        var buffer = new byte[16 << 10];
        for (int count; text.Length <= size && (count = zip.Read(buffer)) > 0;) text.Write(buffer, 0, count);
        if (text.Length != size) throw new InvalidDataException($"The packed text should have {size} bytes.");
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, size);
    }
}
