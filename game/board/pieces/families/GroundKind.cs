using System.Diagnostics.CodeAnalysis;

namespace Loc.View.Elements;

/// <summary>Belongs to the board: no hit does anything to it.</summary>
public sealed class GroundKind : PieceKind
{
    [SetsRequiredMembers]
    public GroundKind(ElementType type, Func<Element> make, Layer layer, params string[] pictures) : base(type, make, pictures)
    {
        HitScore = 0;
        MatchScore = [0];
        Sound = null;
        Layer = layer;
    }
}
