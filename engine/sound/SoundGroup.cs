namespace Engine;

/// <summary>Sounds that share a volume. Groups form a tree: what is set for one holds for everything below it.</summary>
public sealed class SoundGroup
{
    readonly SoundGroup? parent;

    /// <summary>Decibels that the mixer's snapshot adds, and between which they are on their way.</summary>
    float offset, from, to;

    internal SoundGroup(string path, SoundGroup? parent) => (Path, this.parent) = (path, parent);

    /// <summary>Its name behind those of the groups above it, such as "Master/Music".</summary>
    public string Path { get; }

    /// <summary>Decibels; 0 leaves the sounds as they are, <see cref="Decibels.Silence"/> and less is silent.</summary>
    public float Volume { get; set; }

    internal float Gain => Decibels.Gain(Volume) * Decibels.Gain(offset) * (parent?.Gain ?? 1);

    /// <summary>Sets out for the decibels that a snapshot adds.</summary>
    internal void Lead(float to) => (from, this.to) = (offset, to);

    /// <summary>Goes so much of the way there.</summary>
    internal void Move(float share) => offset = float.Lerp(from, to, share);
}
