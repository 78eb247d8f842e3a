namespace Engine;

/// <summary>What stands before the PNG in a picture file: sizes in the units of the drawing.</summary>
/// <param name="Slice">How far the corners reach in that keep their shape when the picture is stretched.</param>
/// <param name="Pad">The room around the visible shape that its shadow takes.</param>
public readonly record struct PictureHeader(float Width, float Height, Edges Slice, Edges Pad, bool Stretches)
{
    /// <summary>Bytes that it takes.</summary>
    public const int Length = 45;

    const int Mark = 0x31434950; // "PIC1"

    public void Write(BinaryWriter file)
    {
        file.Write(Mark);
        foreach (var number in (float[])[Width, Height, Slice.Left, Slice.Top, Slice.Right, Slice.Bottom, Pad.Left, Pad.Top, Pad.Right, Pad.Bottom])
            file.Write(number);
        file.Write(Stretches);
    }

    /// <summary>Leaves the reader at the first byte of the PNG.</summary>
    public static PictureHeader Read(BinaryReader file)
    {
        if (file.ReadInt32() != Mark) throw new InvalidDataException("This is no picture file.");
        return new(file.ReadSingle(), file.ReadSingle(), ReadEdges(), ReadEdges(), file.ReadBoolean());

        Edges ReadEdges() => new(file.ReadSingle(), file.ReadSingle(), file.ReadSingle(), file.ReadSingle());
    }
}
