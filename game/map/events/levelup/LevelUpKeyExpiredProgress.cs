/// <summary>A key that was not reached in time.</summary>
public sealed class LevelUpKeyExpiredProgress
{
    /// <summary>Local time.</summary>
    public string KeyRestoreTime { get; set; } = "";

    /// <summary>The player does not know yet.</summary>
    public bool NeedAnnounceKeyExpired { get; set; }
}
