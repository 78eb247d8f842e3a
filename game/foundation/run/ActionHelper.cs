using System.Diagnostics.CodeAnalysis;

namespace Core;

/// <summary>How everything in the game that has news tells its listeners: in their order, without those that have been destroyed.</summary>
public static class ActionHelper
{
    public static bool IsReallyNull([NotNullWhen(false)] this object? thing) => thing is null or IMortal { IsAlive: false };

    /// <summary>
    /// How an event that outlives its listeners takes a new one: those that have been destroyed leave, so that no view has to say goodbye.
    /// </summary>
    public static T? With<T>(this T? listeners, T? newcomer) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            if (listener.IsOrphan()) listeners = (T?)Delegate.Remove(listeners, listener);
        return (T?)Delegate.Combine(listeners, newcomer);
    }

    /// <summary>A listener that fails ends up in the log, and the others hear the news all the same.</summary>
    public static void SafeInvoke(this Action? listeners)
    {
        if (listeners != null) Host.Current.Tell(listeners);
    }

    public static void SafeInvoke<T>(this Action<T>? listeners, T news)
    {
        if (listeners != null) Host.Current.Tell(listeners, news);
    }

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            if (!listener.IsOrphan()) Host.Current.Try(() => listener(first, second));
    }
}
