namespace Core;

/// <summary>What a text service answered. The text is there also when the service refused.</summary>
public readonly record struct RequestResultData(string Text, string? Error)
{
    public bool IsSuccess => string.IsNullOrEmpty(Error);
}
