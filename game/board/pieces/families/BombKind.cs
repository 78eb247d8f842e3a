using System.Diagnostics.CodeAnalysis;

namespace Loc.View.Elements;

/// <summary>Made out of sweets by the player, who sets it off.</summary>
public sealed class BombKind : PieceKind
{
    /// <param name="score">The points for setting it off.</param>
    /// <param name="picture">With "#" in the place of the colour, where it has one.</param>
    /// <param name="anyPicture">For goals, which take it in any colour.</param>
    /// <param name="randomPicture">For a colour that is still to be drawn.</param>
    [SetsRequiredMembers]
    public BombKind(ElementType type, Func<Element> make, int score, string picture, string? anyPicture = null, string? randomPicture = null)
        : base(type, make, InColors(picture))
    {
        HitScore = 0;
        MatchScore = [0];
        DestroyScore = score;
        Sound = null;
        (GoalPicture, RandomPicture, Goal) = (anyPicture, randomPicture, GoalUse.Some);
        IsColored = Pictures.Length > 1;
        Falls = GivesWay = IsTarget = CanBeOvergrown = true;
    }
}
