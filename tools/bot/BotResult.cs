namespace Loc.Bot;

/// <summary>How a bot's game went. Two games of one level, seed and style are equal in all of it.</summary>
/// <param name="Steps">The steps of the host from the first to the last.</param>
/// <param name="Board">A number that stands for every piece on the final board.</param>
public readonly record struct BotResult(LocState End, int Score, int Stars, int Moves, long Steps, int Board)
{
    /// <summary>How often no move was left and the pieces changed places.</summary>
    public int Shuffles { get; init; }

    /// <summary>How many moves the first board offered.</summary>
    public int FirstMoves { get; init; }

    public bool HasWon => End == LocState.Win;
}
