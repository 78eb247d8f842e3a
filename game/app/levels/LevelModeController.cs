/// <summary>A number that tells the statistics which events ran when a level was started.</summary>
public sealed class LevelModeController
{
    const int NoEvents = 1;

    public int LevelMode { get; private set; } = NoEvents;

    public void UpdateLevelMode() => LevelMode = NoEvents;

    public void Reset() => LevelMode = NoEvents;
}
