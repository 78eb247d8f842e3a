namespace Loc.View.Animations;

/// <summary>
/// An animation of the board's effects, and how long the rules wait for it. That stands here and not in the file alone, since the game
/// keeps its pace where nothing is drawn, or a file is missing.
/// </summary>
/// <param name="Name">The file below "animations/effects".</param>
/// <param name="Event">The moment in it that rules wait for, at <paramref name="EventFrame"/>.</param>
public sealed record EffectClip(string Name, int Frames, string? Event = null, int EventFrame = 0)
{
    /// <summary>The frame at which its end is reported, where the game takes over before the last dust has settled.</summary>
    public int Done { get; init; } = Frames;

    /// <summary>It only glows, for as long as the player thinks, and moves on the beat.</summary>
    public bool IsCalm { get; init; }

    /// <summary>
    /// The pieces with which it begins, where the rules have taken them off the board already. Two swing around each other.
    /// </summary>
    public ElementType[] Pieces { get; init; } = [];

    /// <summary>What takes their place at the marked moment, unless the rules put something there themselves.</summary>
    public ElementType? Born { get; init; }

    public AnimationFile File => Host.One<Content>().Animation("effects/" + Name);
}
