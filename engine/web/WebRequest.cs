namespace Engine;

/// <summary>What to ask a server for. Without a body nothing is sent but the address.</summary>
public sealed record WebRequest(string Address, string Method = "GET", string? Body = null)
{
    public Dictionary<string, string> Headers { get; init; } = [];
    public string ContentType { get; init; } = "application/json";
    public TimeSpan Patience { get; init; } = TimeSpan.FromSeconds(15);
}
