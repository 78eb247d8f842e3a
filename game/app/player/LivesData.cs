/// <summary>The player's lives. One comes back every ten minutes, so they follow from a single moment: the one at which there were none.</summary>
public sealed class LivesData
{
    public const int MaxLives = 5;
    public const int RestoreDuration = 600;
    const int FullSpan = MaxLives * RestoreDuration;

    /// <summary>Seconds since 1970; 0 means full.</summary>
    public long RestoreStamp { get; private set; }

    static long Now => TimeUtils.UnixTimeNow;

    public long TimeSpan => Now - RestoreStamp;

    public int Lives => (int)Math.Clamp(TimeSpan / RestoreDuration, 0, MaxLives);

    [Spare] public LivesState State => Lives switch
    {
        0 => LivesState.Empty,
        MaxLives => LivesState.Full,
        _ => LivesState.Enable,
    };

    /// <summary>Seconds until the next life, 0 when there is none to wait for.</summary>
    [Spare] public long RestoreTime => TimeSpan > FullSpan ? 0 : RestoreDuration - TimeSpan % RestoreDuration;

    public void UseLive() => RestoreStamp = Math.Min(Now, Math.Max(RestoreStamp, Now - FullSpan) + RestoreDuration);

    [Spare] public void Refill() => RestoreStamp = Now - FullSpan;

    [Spare] public void RestoreLive() => RestoreStamp -= RestoreDuration;
}
