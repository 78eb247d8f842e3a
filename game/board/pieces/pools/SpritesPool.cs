namespace Loc.Core.SpawnWorks;

/// <summary>The names of the pictures of pieces, of what flies over the board, and of boosters.</summary>
public sealed class SpritesPool
{
    /// <summary>What never stands on a board, and so is no kind of piece.</summary>
    static readonly Dictionary<ElementType, string[]> flying = new()
    {
        [ElementType.FlyPlusArea] = PieceKind.InColors("specials/fly-area-#"),
        [ElementType.FlyPlusLine] = PieceKind.InColors("specials/fly-line-#"),
        [ElementType.ColorBoosterParticle] = PieceKind.InColors("specials/particle-#"),
    };

    /// <summary>
    /// The index is the colour of a coloured kind, the hit points less one of a blocker, the size of a kind that comes in several,
    /// or the state of one that can be lit. Null for what has no picture.
    /// </summary>
    public string? GetElementSprite(ElementType type, int index)
    {
        var pictures = PieceTable.Of(type)?.Pictures ?? flying.GetValueOrDefault(type, []);
        return (uint)index < (uint)pictures.Length ? pictures[index] : null;
    }

    /// <summary>The look of a piece whose colour is still to be drawn, where the kind has one.</summary>
    public string? GetSprite(ElementType type, int index, bool isRandom) =>
        isRandom && PieceTable.Of(type)?.RandomPicture is { } random ? random : GetElementSprite(type, index);

    [Spare] public string? GetItemSprite(ItemType type) => type switch
    {
        ItemType.HummerBooster => "interface/booster-hammer",
        ItemType.BombBooster => "interface/booster-bomb",
        ItemType.ColorBooster => "interface/booster-music",
        _ => null,
    };
}
