namespace Gameplay.Competition;

/// <summary>A line of the contest's table.</summary>
public sealed class CompetitionPlaceItem
{
    /// <summary>An id shorter than this was made by nobody.</summary>
    public const int ShortestId = 6;

    const string Practice = "bot";

    /// <summary>0 for the first place.</summary>
    public int index { get; set; }
    public int collected { get; set; }
    public required string playerId { get; init; }

    /// <summary>Those who are there without a server don't pretend to be people.</summary>
    public string PlayerName =>
        playerId.Length == ShortestId
            && playerId.StartsWith(Practice) ? LocalizationFieldKey.ui_practice_player.Translate() : $"Player{playerId[..3]}";

    public bool IsLocalPlayer(string localPlayerId) => playerId == localPlayerId;
}
