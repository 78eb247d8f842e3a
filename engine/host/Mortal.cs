using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class Mortal
{
    /// <summary>True for what exists and has not been destroyed: the test to use in place of a null check.</summary>
    public static bool Exists([NotNullWhen(true)] this IMortal? thing) => thing is { IsAlive: true };

    /// <summary>True when the method belongs to something that has been destroyed, so that it must not be called any more.</summary>
    public static bool IsOrphan(this Delegate method) => method.Target is IMortal { IsAlive: false };
}
