namespace Core;

/// <summary>A request to a text service: a form when it has parameters, else a plain read.</summary>
public record DBRequestBase(string URL, Action<RequestResultData> Callback)
{
    public Dictionary<string, string> Headers { get; init; } = [];
    public Dictionary<string, string> Parameters { get; init; } = [];

    /// <summary>As long as it takes, unless the request says else: all levels at once are much for a slow line.</summary>
    public TimeSpan Patience { get; init; } = Timeout.InfiniteTimeSpan;
}
