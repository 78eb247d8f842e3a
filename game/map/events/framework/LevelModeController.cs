using System.Globalization;

/// <summary>
/// A number that tells the statistics which events ran when a level was started: a digit for each, in the order in which they began.
/// </summary>
public sealed class LevelModeController
{
    const int NoEvents = 1;
    const string ChestOnMap = "3", KeyOnMap = "4", Contest = "6";

    public int LevelMode { get; private set; } = NoEvents;

    public void UpdateLevelMode()
    {
        List<(DateTime Since, string Digit)> running = [];
        if (App.GameEventsManager.LevelUpEvent is { IsValid: true, Progress: { } chest }
            && chest.state is LevelUpEventState.ChestOnMap or LevelUpEventState.KeyOnMap)
            running.Add((chest.ChestAppeared, chest.state == LevelUpEventState.ChestOnMap ? ChestOnMap : KeyOnMap));
        if (App.CompetitionManager is { IsAvailable: true, IsWellcomeShowed: true, configData.ActiveData: { } contest })
            running.Add((contest.startDate, Contest));
        LevelMode = int.Parse($"{NoEvents}{string.Concat(running.OrderBy(static entry => entry.Since).Select(static entry => entry.Digit))}",
            CultureInfo.InvariantCulture);
    }

    public void Reset() => LevelMode = NoEvents;
}
