/// <summary>What the map is showing by itself; no dialog opens meanwhile.</summary>
public enum ExternalQueueBlockers
{
    LevelUpKeyAppear = 0,
    LevelUpChestAppear = 1,
}
