namespace Core;

/// <summary>A picture that somebody waits for.</summary>
readonly record struct DownloadStruct(string? url, Action<Picture>? callback, Action? failedCallback);
