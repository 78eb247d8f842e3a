namespace Core.UI;

/// <summary>
/// Something that a scene shows, or its camera. Places are units from the view's upper left corner, y downward; angles turn clockwise; sizes are per
/// cent.
/// </summary>
/// <param name="Size">The height of a figure, the width of everything else.</param>
/// <param name="Stands">Its place is the middle of its foot.</param>
/// <param name="On">The part that carries it, and from which its place counts.</param>
/// <param name="Count">How many pieces of a shower fall.</param>
/// <param name="Until">When the last of them begins to fall.</param>
/// <param name="Moves">Frames and values in turn, by the name of what changes.</param>
public sealed record ScenePart(
    string Kind, string Name, float Size, bool Stands, string? On, string? Colour, int Count, float Until,
    List<SceneMoment> Looks, Dictionary<string, float[]> Moves)
{
    /// <summary>The value of "x", "y", "turn", "w", "h" or "alpha" at a time; before its first moment and after its last it rests.</summary>
    public float At(string channel, float seconds, float rest)
    {
        if (!Moves.TryGetValue(channel, out var keys)) return rest;
        var frame = seconds * Clock.StepsPerSecond;
        var next = 0;
        while (next < keys.Length && keys[next] <= frame) next += 2;
        if (next == 0) return keys[1];
        if (next == keys.Length) return keys[^1];
        return float.Lerp(keys[next - 1], keys[next + 1], (frame - keys[next - 2]) / (keys[next] - keys[next - 2]));
    }
}
