/// <summary>A number that tells the statistics which events ran when a level was started.</summary>
public sealed class LevelModeController
{
    const int NoEvents = 1, ChestOnMap = 13, KeyOnMap = 14;

    public int LevelMode { get; private set; } = NoEvents;

    public void UpdateLevelMode() => LevelMode = App.GameEventsManager.LevelUpEvent switch
    {
        { IsValid: true, Progress.state: LevelUpEventState.ChestOnMap } => ChestOnMap,
        { IsValid: true, Progress.state: LevelUpEventState.KeyOnMap } => KeyOnMap,
        _ => NoEvents,
    };

    public void Reset() => LevelMode = NoEvents;
}
