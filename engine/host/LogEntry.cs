namespace Engine;

/// <summary>One line of the log; <see cref="Stack"/> is empty where no stack trace was at hand.</summary>
public sealed record LogEntry(LogKind Kind, string Text, string Stack);
