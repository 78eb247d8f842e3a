using System.Diagnostics.CodeAnalysis;

namespace Loc.View.Elements;

/// <summary>To be brought down to a basket.</summary>
public sealed class TreasureKind : PieceKind
{
    [SetsRequiredMembers]
    public TreasureKind(ElementType type, Func<Element> make, string picture, string sound) : base(type, make, [picture])
    {
        HitScore = 0;
        MatchScore = [0];
        Sound = sound;
        Falls = true;
    }
}
