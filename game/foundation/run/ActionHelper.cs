using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>Calls the subscribers of a callback in their order and skips those whose owner has been destroyed.</summary>
public static class ActionHelper
{
    public static bool IsReallyNull([NotNullWhen(false)] this object? thing) => thing is null or IMortal { IsAlive: false };

    public static void SafeInvoke(this Action? action)
    {
        foreach (var subscriber in Delegate.EnumerateInvocationList(action))
            if (!subscriber.IsOrphan()) subscriber();
    }

    public static void SafeInvoke<T>(this Action<T>? action, T argument)
    {
        foreach (var subscriber in Delegate.EnumerateInvocationList(action))
            if (!subscriber.IsOrphan()) subscriber(argument);
    }

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? action, T1 first, T2 second)
    {
        foreach (var subscriber in Delegate.EnumerateInvocationList(action))
            if (!subscriber.IsOrphan()) subscriber(first, second);
    }
}
