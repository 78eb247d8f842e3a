/// <summary>One kind of booster: how many the player owns, and how its button looks.</summary>
public sealed class BoosterData(BoosterType type)
{
    public BoosterType Type => type;
    public ActiveData<int> Count { get; } = new(0);

    /// <summary>Unlocked for the level that is being shown or played.</summary>
    public bool IsAvalible { get; private set; }

    /// <summary>Its button takes touches.</summary>
    public ActiveData<bool> Enabled { get; } = new(true);

    /// <summary>The level from which on it may be used.</summary>
    public int BoosterStartLevel => type switch
    {
        BoosterType.HummerBooster => AppConfig.FirstBoosterLevel,
        BoosterType.BombBooster => AppConfig.SecondBoosterLevel,
        BoosterType.ColorBooster => AppConfig.ThirdBoosterLevel,
        _ => throw new InvalidOperationException("Try set Undefined booster"),
    };

    public void AddBooster(int count)
    {
        Count.Value += count;
        App.SaveData.Save();
    }

    /// <summary>Takes one away.</summary>
    public void UseBooster() => AddBooster(-1);

    /// <summary>Levels that are being edited have all boosters.</summary>
    public void SetBoosterAvailable(LocationData level) => IsAvalible = level.Number >= BoosterStartLevel || level.NonProductionEditorLevel();

    public void SetBoosterAvailableOnMap(int levelNum) => IsAvalible = levelNum >= BoosterStartLevel;
}
