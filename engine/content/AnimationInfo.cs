using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>What a player must know of an animation before it draws it.</summary>
/// <param name="IsOpen">It leaves places for the colours of each play.</param>
sealed record AnimationInfo(float Width, float Height, float FrameRate, float Frames, bool IsOpen, List<AnimationMark> Marks, List<Pose> Poses)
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
            List("markers", mark => new AnimationMark(
                mark.GetProperty("cm").GetString()!, mark.GetProperty("tm").GetSingle() / rate, mark.GetProperty("dr").GetSingle() / rate)),
            List("poses", ReadPose));

        List<T> List<T>(string name, Func<JsonElement, T> read)
        {
            var list = new List<T>();
            if (root.TryGetProperty(name, out var rows))
                foreach (var row in rows.EnumerateArray()) list.Add(read(row));
            return list;
        }
    }

    /// <summary>From x, y, width and height in per cent, and degrees, with y pointing down.</summary>
    static Pose ReadPose(JsonElement row)
    {
        return new(new Vector2(Number(0), -Number(1)), new Vector2(Number(2), Number(3)) / 100, -Number(4));

        float Number(int place) => row[place].GetSingle();
    }
}
