namespace Engine;

/// <summary>One line of the log; <see cref="Stack"/> is empty where no stack trace was at hand.</summary>
public readonly record struct LogEntry(LogKind Kind, string Text, string Stack);
