namespace Gameplay.Competition;

/// <summary>What the player has collected in one contest.</summary>
/// <param name="EventId">-1 for none.</param>
/// <param name="wellComeLogged">The contest has been introduced.</param>
public sealed record CompetitionProgress(int EventId = -1, int Collected = 0, bool wellComeLogged = false)
{
    const string SAVE_KEY = "Data.Competition";

    public static CompetitionProgress Load() =>
        Json.Read<CompetitionProgress>(Host.One<Settings>().GetText(SAVE_KEY)) is { Collected: >= 0 } saved ? saved : new();

    public void Save() => Host.One<Settings>().Set(SAVE_KEY, Json.Write(this));
}
