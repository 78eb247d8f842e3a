using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Core;

/// <summary>JSON as plain values: text-keyed dictionaries, lists, texts, numbers (int, long or decimal), booleans and null.</summary>
public static class Json
{
    /// <summary>Apart, since the serializer takes long to get ready and many only read plain values.</summary>
    static class Serializer
    {
        public static readonly JsonSerializerOptions Options =
            new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, IncludeFields = true, IgnoreReadOnlyProperties = true };
    }

    /// <summary>Compact text with the keys in the order in which they were added. What a record works out by itself is left out.</summary>
    public static string Write(object? value) => JsonSerializer.Serialize(value, Serializer.Options);

    /// <summary>Null when the text is not JSON.</summary>
    public static object? Parse(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try
        {
            using var document = JsonDocument.Parse(text);
            return Plain(document.RootElement);
        }
        // A text with half a character in it only shows when it is taken out.
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>Null when the text is no JSON object.</summary>
    public static Dictionary<string, object?>? ParseObject(string? text) => Parse(text) as Dictionary<string, object?>;

    /// <summary>A typed record, or null when the text does not hold one.</summary>
    public static T? Read<T>(string? text) where T : class
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        try
        {
            return JsonSerializer.Deserialize<T>(text, Serializer.Options);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Converts a plain value; numbers and texts change into each other, dates are read from ISO texts. Null is no value.</summary>
    public static T Convert<T>(object? value)
    {
        if (value is T fits) return fits;
        var type = Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T);
        if (value == null) throw new InvalidCastException($"There is no {type.Name}.");
        if (type == typeof(DateTime) && value is string date)
            return (T)(object)DateTime.Parse(date, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal);
        return (T)System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture)!;
    }

    static object? Plain(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Object => Members(element),
        JsonValueKind.Array => element.EnumerateArray().Select(Plain).ToList(),
        JsonValueKind.String => element.GetString(),
        JsonValueKind.Number => Number(element),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => null,
    };

    static Dictionary<string, object?> Members(JsonElement element)
    {
        var members = new Dictionary<string, object?>();
        foreach (var member in element.EnumerateObject()) members[member.Name] = Plain(member.Value);
        return members;
    }

    static object Number(JsonElement element)
    {
        if (element.TryGetInt32(out var small)) return small;
        if (element.TryGetInt64(out var large)) return large;
        return element.TryGetDecimal(out var exact) ? exact : element.GetDouble();
    }
}
