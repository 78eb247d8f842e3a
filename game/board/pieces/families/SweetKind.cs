using System.Diagnostics.CodeAnalysis;

namespace Loc.View.Elements;

/// <summary>Comes from above in colours, and matches.</summary>
public sealed class SweetKind : PieceKind
{
    /// <param name="picture">With "#" in the place of the colour.</param>
    /// <param name="randomPicture">For a colour that is still to be drawn.</param>
    [SetsRequiredMembers]
    public SweetKind(ElementType type, Func<Element> make, string picture, string randomPicture) : base(type, make, InColors(picture))
    {
        HitScore = 0;
        MatchScore = [0];
        Sound = null;
        RandomPicture = randomPicture;
        IsColored = Falls = IsTarget = true;
    }
}
