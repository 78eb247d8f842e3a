namespace Loc.Bot;

/// <summary>How a bot chooses its moves.</summary>
public enum BotStyle
{
    /// <summary>The move that the game would hint at.</summary>
    BestHint,

    /// <summary>Any move that the game accepts.</summary>
    AnyMove,
}
