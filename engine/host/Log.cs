using System.Reflection;

namespace Engine;

/// <summary>The log of the current host. <see cref="Host.Logged"/> tells of each line.</summary>
public static class Log
{
    public static void Info(string text) => Write(LogKind.Info, text);

    public static void Warning(string text) => Write(LogKind.Warning, text);

    public static void Error(string text) => Write(LogKind.Error, text);

    /// <summary>What was thrown while something was being made tells more than that it could not be made.</summary>
    public static void Exception(Exception exception)
    {
        if (exception is TargetInvocationException { InnerException: { } reason }) exception = reason;
        Host.Current.Write(new(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? ""));
    }

    static void Write(LogKind kind, string text) => Host.Current.Write(new(kind, text, ""));
}
