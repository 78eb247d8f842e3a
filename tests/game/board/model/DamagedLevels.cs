using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tests.Board;

/// <summary>Level descriptions as a broken download, an old editor or a bad joke would leave them; the same seed makes the same damage.</summary>
public static class DamagedLevels
{
    static readonly string[] numbers = ["0", "-1", "1", "2", "3", "6", "7", "16", "100", "255", "2147483647", "-2147483648"];
    static readonly string[] misfits =
        ["99999999999", "1e300", "0.5", "null", "true", "\"x\"", "[]", "{}", "[null]", "{\"Match\":null}", "{\"99\":{\"E\":1}}", "{\"Simple\":-5}"];

    public static string Make(int seed)
    {
        var random = new Random(seed);
        var text = LevelConfigText.Write(MakeWhole(random));
        return random.Next(12) switch
        {
            0 => text[..random.Next(text.Length)],
            1 => ChangeLetters(text, random),
            _ => ChangeValues(text, random),
        };
    }

    /// <summary>A board of any kinds of elements, some of them with gravity that may run in circles.</summary>
    static LevelConfigData MakeWhole(Random random)
    {
        var config = LevelConfigText.GetDefaultLevel();
        var kinds = Enum.GetValues<ElementType>();
        config.SetSize(random.Next(1, 11), random.Next(1, 11));
        foreach (var cell in config.Grid.Cells)
        {
            if (random.Next(8) == 0) cell.SetType((CellType)random.Next(4));
            if (random.Next(3) == 0)
                cell.Layers[(Layer)random.Next(6)] = new()
                {
                    Element = kinds[random.Next(kinds.Length)],
                    Hp = random.Next(4),
                    Color = (byte)random.Next(7),
                    ComplexElementType = (ComplexElementType)random.Next(5),
                };
            if (random.Next(3) == 0)
                cell.Layers[Layer.Gravity] = new() { Element = ElementType.Gravitation, Gravity = (GravityDirection)random.Next(4) };
        }
        foreach (var kind in kinds)
            if (random.Next(10) == 0) config.SpawnTypes.TryMargeWithDefaultList().Add(new() { Type = kind, IsActive = true });
        return config;
    }

    static string ChangeLetters(string text, Random random)
    {
        var letters = text.ToCharArray();
        for (var i = random.Next(1, 6); i > 0; i--) letters[random.Next(letters.Length)] = (char)random.Next(32, 127);
        return new(letters);
    }

    static string ChangeValues(string text, Random random)
    {
        var level = JsonNode.Parse(text)!;
        for (var i = random.Next(1, 20); i > 0; i--) ChangeValue(random.Next(5) > 0 ? level["GRD"]!["CLS"]! : level, random);
        return level.ToJsonString();
    }

    static void ChangeValue(JsonNode node, Random random)
    {
        while (true)
        {
            var next = node switch
            {
                JsonObject { Count: > 0 } members => members.ElementAt(random.Next(members.Count)).Value,
                JsonArray { Count: > 0 } items => items[random.Next(items.Count)],
                _ => null,
            };
            if (next is JsonObject { Count: > 0 } or JsonArray { Count: > 0 } && random.Next(12) > 0)
            {
                node = next;
                continue;
            }
            if (next == null) return;
            var isNumber = next.GetValueKind() == JsonValueKind.Number;
            if (!isNumber && random.Next(60) > 0) return;
            var values = isNumber && random.Next(100) > 0 ? numbers : misfits;
            next.ReplaceWith(JsonNode.Parse(values[random.Next(values.Length)]));
            return;
        }
    }
}
