namespace ContentBuilder.Effects;

/// <summary>What a colour bomb goes off with: nothing or a sweet, another bomb, or a second colour bomb.</summary>
enum Power
{
    Alone,
    Merged,
    Twin,
}
