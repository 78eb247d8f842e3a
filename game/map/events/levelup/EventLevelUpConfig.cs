/// <summary>The numbers of the chest event. All durations are whole hours.</summary>
public sealed class EventLevelUpConfig : BaseEventConfig
{
    /// <summary>How long a key waits on the map.</summary>
    public int KeyFoundDuration { get; private set; }

    /// <summary>How long after a lost key the next one comes.</summary>
    public int KeyRestore { get; private set; }

    /// <summary>How long after an opened chest the next one comes.</summary>
    public int ChestDelay { get; private set; }

    /// <summary>How many levels beyond the player's next one the chest and the key are placed.</summary>
    public int LevelsFoundChest { get; private set; }
    public int LevelsFoundKey { get; private set; }

    /// <summary>The event runs once this level is done.</summary>
    public int AvailableFromLevel { get; private set; }
    public RewardConfig Gift { get; private set; } = new([]);

    public bool IsAvailableByLevel() => App.Models.MapProgressManager.MaxDoneLevel >= AvailableFromLevel;

    public override void SetData(Dictionary<string, object?> data)
    {
        base.SetData(data);
        KeyFoundDuration = data.Get<int>("keyFoundDuration");
        KeyRestore = data.Get<int>("keyRestore");
        ChestDelay = data.Get<int>("chestDelay");
        LevelsFoundChest = data.Get<int>("levelsFoundChest");
        LevelsFoundKey = data.Get<int>("levelsFoundKey");
        AvailableFromLevel = data.Get<int>("availableFromLevel");
        Gift = new(data.Get<Dictionary<string, object?>>("giftConfig"));
    }
}
