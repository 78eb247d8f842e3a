namespace Engine;

/// <summary>What to ask a server for. Without a body nothing is sent but the address and the headers.</summary>
public sealed record WebRequest(string Address, string Method = "GET", string? Body = null)
{
    public Dictionary<string, string> Headers { get; init; } = [];
    public string ContentType { get; init; } = "application/json";

    /// <summary>How long the whole answer may take; <see cref="Timeout.InfiniteTimeSpan"/> waits for ever.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(15);

    /// <summary>Sends the fields of a form, in the order in which they are given.</summary>
    public static WebRequest Form(string address, IEnumerable<KeyValuePair<string, string>> fields) =>
        new(address, "POST", string.Join('&', fields.Select(static field => $"{Escape(field.Key)}={Escape(field.Value)}")))
        {
            ContentType = "application/x-www-form-urlencoded",
        };

    /// <summary>Forms write a blank as a plus sign.</summary>
    static string Escape(string text) => Uri.EscapeDataString(text).Replace("%20", "+");
}
