namespace Loc.View.Elements;

/// <summary>
/// What the game knows about one kind of piece. Its family says what is usual, its row in <see cref="PieceTable"/> the rest.
/// <para>A list that goes by hit points begins with the last one, and its last entry serves for all higher numbers.</para>
/// </summary>
/// <param name="make">Makes the piece, still without its scene object.</param>
/// <param name="pictures">One for each colour, number of hit points, size or state in which the kind is seen.</param>
public abstract class PieceKind(ElementType type, Func<Element> make, string[] pictures)
{
    public ElementType Type { get; } = type;

    public string[] Pictures { get; } = pictures;

    /// <summary>The look of a piece whose colour is still to be drawn.</summary>
    public string? RandomPicture { get; init; }

    /// <summary>What goals show, and what flies to them, where that isn't the piece as it stands on the board.</summary>
    public string? GoalPicture { get; init; }

    /// <summary>What the piece does while nobody touches it, by hit points.</summary>
    public EffectClip[] Idle { get; init; } = [];

    /// <summary>Heard when the piece is hit, goes off or is collected; null for what is silent, or sounds in a way of its own.</summary>
    public required string? Sound { get; init; }

    /// <summary>The points for a hit by a bomb and the like.</summary>
    public required int HitScore { get; init; }

    /// <summary>The points for a match beside it, by the hit points that it leaves.</summary>
    public required int[] MatchScore { get; init; }

    /// <summary>The points for its end.</summary>
    public int DestroyScore { get; init; }

    /// <summary>Where the kind stands.</summary>
    public Layer Layer { get; init; } = Layer.Match;

    /// <summary>No designer puts it there: it comes with what it belongs to.</summary>
    public bool IsPlacedByGame { get; init; }

    public bool IsColored { get; init; }

    /// <summary>It falls, and can be swapped. Only such kinds come from above.</summary>
    public bool Falls { get; init; }

    /// <summary>It is light: it jumps when something bursts or lands beside it.</summary>
    public bool GivesWay { get; init; }

    /// <summary>Winged sweets fly to it when no goal needs them elsewhere.</summary>
    public bool IsTarget { get; init; }

    /// <summary>Brambles and mushrooms can take its cell. They leave what a goal may wait for.</summary>
    public bool CanBeOvergrown { get; init; }

    public GoalUse Goal { get; init; }

    /// <summary>One that counts for a goal is seen flying there.</summary>
    public bool CanFlyToGoal { get; init; }

    /// <summary>Puts a new piece of the kind on a scene object.</summary>
    public void Build(SceneObject thing)
    {
        var piece = make();
        piece.Kind = this;
        thing.Add(piece);
    }

    /// <summary>The names of pictures that differ by a number, which stands in the place of "#".</summary>
    public static string[] Each(string picture, int first, int last)
    {
        var names = new string[last - first + 1];
        for (var i = 0; i < names.Length; i++) names[i] = picture.Replace("#", $"{first + i}");
        return names;
    }

    /// <summary>One name without "#" is the picture of a kind that has no colour.</summary>
    public static string[] InColors(string picture) => picture.Contains('#') ? Each(picture, 0, ColorsConfigData.Count - 1) : [picture];
}
