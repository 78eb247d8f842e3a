using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>One or two numbers that go straight from key to key.</summary>
sealed class Track(params (float Frame, Vector2 Value)[] keys)
{
    public static Track Read(JsonElement track)
    {
        var given = track.GetProperty("k");
        if (!track.TryGetProperty("a", out _)) return new((0, Value(given)));
        var keys = new (float, Vector2)[given.GetArrayLength()];
        for (var i = 0; i < keys.Length; i++) keys[i] = (given[i].GetProperty("t").GetSingle(), Value(given[i].GetProperty("s")));
        return new(keys);

        static Vector2 Value(JsonElement numbers) => new(numbers[0].GetSingle(), numbers.GetArrayLength() > 1 ? numbers[1].GetSingle() : 0);
    }

    public Vector2 At(float frame)
    {
        if (frame >= keys[^1].Frame) return keys[^1].Value;
        var next = 1;
        while (keys[next].Frame <= frame) next++;
        var (last, key) = (keys[next - 1], keys[next]);
        return Vector2.Lerp(last.Value, key.Value, (frame - last.Frame) / (key.Frame - last.Frame));
    }
}
