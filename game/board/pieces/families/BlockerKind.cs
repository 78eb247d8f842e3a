namespace Loc.View.Elements;

/// <summary>Stands in the way, or lies there, until hits have worn it down.</summary>
public sealed class BlockerKind : PieceKind
{
    /// <param name="pictures">By hit points.</param>
    public BlockerKind(ElementType type, Func<Element> make, params string[] pictures) : base(type, make, pictures) => Goal = GoalUse.All;

    /// <summary>What is seen of a hit, by the hit points that it meets.</summary>
    public required EffectClip[] Hits { get; init; }

    /// <summary>The last hit shows the piece itself go to pieces. The rules have taken it off the board by then.</summary>
    public bool FallsApart { get; init; }

    /// <summary>By hit points: how a piece looks that has lost some, where one that began with as many looks whole.</summary>
    public string[] HitPictures { get; init; } = [];

    /// <summary>What is seen when it takes a cell or gains a hit point.</summary>
    public EffectClip? Growth { get; init; }

    /// <param name="initialHp">The hit points with which the piece began.</param>
    public string Look(int hp, int initialHp) => hp < initialHp && hp <= HitPictures.Length ? HitPictures[hp - 1] : Pictures.AtOrLast(hp - 1);
}
