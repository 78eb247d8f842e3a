namespace Core;

/// <summary>A request to a text service: a form when it has parameters, else a plain read.</summary>
public record DBRequestBase(string URL, Action<RequestResultData> Callback)
{
    public Dictionary<string, string> Headers { get; init; } = [];
    public Dictionary<string, string> Parameters { get; init; } = [];
}
