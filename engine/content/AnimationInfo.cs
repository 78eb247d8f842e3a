using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>What a player must know of an animation before it draws it.</summary>
/// <param name="IsOpen">It leaves places for the colours of each play.</param>
sealed record AnimationInfo(float Width, float Height, float FrameRate, float Frames, bool IsOpen, AnimationMark[] Marks, Pose[] Poses)
{
    public static readonly AnimationInfo None = new(0, 0, 60, 0, false, [], []);

    public static AnimationInfo Read(string file)
    {
        var text = File.ReadAllBytes(file);
        using var json = JsonDocument.Parse(text);
        var root = json.RootElement;
        float Number(string name) => root.GetProperty(name).GetSingle();
        var rate = Number("fr");
        return new(Number("w"), Number("h"), rate, Number("op") - Number("ip"), text.AsSpan().IndexOf(AnimationLoader.OpenColour) >= 0,
            [.. List("markers").Select(mark => new AnimationMark(mark.GetProperty("cm").GetString()!, mark.GetProperty("tm").GetSingle() / rate, mark.GetProperty("dr").GetSingle() / rate))],
            [.. List("poses").Select(row => ReadPose([.. row.EnumerateArray().Select(number => number.GetSingle())]))]);

        IEnumerable<JsonElement> List(string name) => root.TryGetProperty(name, out var list) ? list.EnumerateArray() : [];
    }

    /// <summary>From x, y, width and height in per cent, and degrees, with y pointing down.</summary>
    static Pose ReadPose(float[] row) => new(new Vector2(row[0], -row[1]), new Vector2(row[2], row[3]) / 100, -row[4]);
}
