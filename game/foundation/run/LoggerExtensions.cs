namespace Core;

public static class LoggerExtensions
{
    /// <summary>The log line of a source: "[Shop] started".</summary>
    public static string LogFormat(this string body, string context) => $"[{context}] {body}";

    public static string LogFormat<T>(this string body, T context) where T : notnull => body.LogFormat(context.GetType().Name);
}
