namespace Engine;

/// <summary>Sounds that share a volume. Groups form a tree: what is set for one holds for everything below it.</summary>
public sealed class SoundGroup
{
    readonly SoundGroup? parent;

    internal SoundGroup(string path, SoundGroup? parent) => (Path, this.parent) = (path, parent);

    /// <summary>Its name behind those of the groups above it, such as "Master/Music".</summary>
    public string Path { get; }

    /// <summary>Decibels; 0 leaves the sounds as they are, <see cref="Decibels.Silence"/> and less is silent.</summary>
    public float Volume { get; set; }

    /// <summary>Decibels that the mixer's snapshot adds.</summary>
    internal float Offset { get; set; }

    internal float Gain => Decibels.Gain(Volume) * Decibels.Gain(Offset) * (parent?.Gain ?? 1);
}
