namespace Loc.View.Animations;

/// <summary>What an effect plays: a file of the game's animations, how long it takes, and the moment in it that rules wait for.</summary>
public sealed record EffectClip(string Name, float Seconds, string? Event = null, float EventTime = 0)
{
    public static EffectClip None { get; } = new("", 0);
}
