using System.Runtime.CompilerServices;

namespace Core;

/// <summary>Names of sounds: the set's name, a dot, and the property's name.</summary>
public abstract class SoundSet
{
    protected string Clip([CallerMemberName] string name = "") => $"{GetType().Name}.{name}";
}
