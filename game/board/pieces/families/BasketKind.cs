using System.Diagnostics.CodeAnalysis;

namespace Loc.View.Elements;

/// <summary>Collects treasures.</summary>
public sealed class BasketKind : PieceKind
{
    [SetsRequiredMembers]
    public BasketKind(ElementType type, Func<Element> make, Layer layer, string picture) : base(type, make, [picture])
    {
        HitScore = 0;
        MatchScore = [0];
        Sound = null;
        Layer = layer;
    }
}
