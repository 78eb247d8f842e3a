using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>What a player must know of an animation before it draws it.</summary>
sealed record AnimationInfo(float Width, float Height, float FrameRate, float Frames, AnimationMark[] Marks, Pose[] Poses)
{
    public static readonly AnimationInfo None = new(0, 0, 60, 0, [], []);

    public static AnimationInfo Read(string file)
    {
        using var json = JsonDocument.Parse(File.ReadAllBytes(file));
        var root = json.RootElement;
        float Number(string name) => root.GetProperty(name).GetSingle();
        var rate = Number("fr");
        return new(Number("w"), Number("h"), rate, Number("op") - Number("ip"),
            [.. List("markers").Select(mark => new AnimationMark(mark.GetProperty("cm").GetString()!, mark.GetProperty("tm").GetSingle() / rate, mark.GetProperty("dr").GetSingle() / rate))],
            [.. List("poses").Select(row => ReadPose([.. row.EnumerateArray().Select(number => number.GetSingle())]))]);

        IEnumerable<JsonElement> List(string name) => root.TryGetProperty(name, out var list) ? list.EnumerateArray() : [];
    }

    /// <summary>From x, y, width and height in per cent, and degrees, with y pointing down.</summary>
    static Pose ReadPose(float[] row) => new(new Vector2(row[0], -row[1]), new Vector2(row[2], row[3]) / 100, -row[4]);
}
