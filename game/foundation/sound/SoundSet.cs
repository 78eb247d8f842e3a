using System.Runtime.CompilerServices;

namespace Core;

/// <summary>Names of sounds: the set's name, a dot, and the property's name.</summary>
public abstract class SoundSet
{
    protected string Clip([CallerMemberName] string name = "") => $"{GetType().Name}.{name}";

    /// <summary>Sounds of one kind, which are numbered from 1.</summary>
    protected static List<string> Clips(string name, int count) =>
        [.. Enumerable.Range(1, count).Select(number => $"{nameof(LocationSounds)}.{name}{number}")];
}
