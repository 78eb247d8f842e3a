/// <summary>The opened chest.</summary>
public sealed class LevelUpChestOpenedProgress
{
    /// <summary>Local time.</summary>
    public string ChestRestoreTime { get; set; } = "";
}
