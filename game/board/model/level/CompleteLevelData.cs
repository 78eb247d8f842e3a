namespace Loc.Models;

/// <summary>How a level was played, as the level hands it over for the result to be applied.</summary>
public sealed class CompleteLevelData
{
    public int Score { get; set; }

    /// <summary>0 to 3; never 0 for a level that was won.</summary>
    public int Stars { get; set; }
    public int MovesSpent { get; set; }

    /// <summary>The level's own budget less the moves made, so below 0 after a continue.</summary>
    public int MovesLeft { get; set; }
    public List<BoosterUsedData> UsedBoosters { get; set; } = [];
    public bool Win { get; set; }

    /// <summary>The player left the level.</summary>
    public bool IsManualQuit { get; set; }

    /// <summary>The board had no possible move left.</summary>
    public bool IsNoMoreMoves { get; set; }
    public required LocationData Location { get; set; }

    /// <summary>Continues taken.</summary>
    public int Continues { get; set; }
}
