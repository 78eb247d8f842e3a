/// <summary>Tells the server what players spend, buy and receive.</summary>
public static class GameEconomy
{
    const int Spent = 1, Bought = 2, Got = 3, Continue = 1, Advert = 12, MapReward = 20, StartBomb = 5, FirstPlacePrize = 13, FirstContest = 1000;

    /// <summary>The level that the player stands on.</summary>
    static int LastShown => App.SaveData.LastShowedLevel.Value;

    public static void LogSpent(int diamonds, ItemType gotType, int gotAmount, StatisticLogLocations location) =>
        Write(Spent, ItemType.Diamonds, diamonds, location, (ItemId(gotType), gotAmount));

    /// <param name="attempt">Counts the offers in the level.</param>
    public static void LogContinue(int diamonds, int attempt) =>
        Write(Spent, ItemType.Diamonds, diamonds, StatisticLogLocations.PRE_DEFEAT_DIALOG, (Continue, attempt));

    public static void LogBought(ItemType itemType, int itemAmount, StatisticLogLocations location) => Write(Bought, itemType, itemAmount, location);

    public static void LogGot(ItemType itemType, int itemAmount, StatisticLogLocations location) => Write(Got, itemType, itemAmount, location);

    /// <summary>A present for coming back, or for coming at all.</summary>
    public static void LogPresent(ItemType itemType, int itemAmount, StatisticLogLocations location) =>
        Write(Got, ItemId(itemType)!.Value, itemAmount, location, level: LastShown);

    /// <summary>The player has watched an advert and got something for it.</summary>
    public static void LogSpentADS(ItemType gotType, int gotAmount, StatisticLogLocations location) =>
        Write(Spent, Advert, 1, location, (ItemId(gotType), gotAmount));

    /// <summary>Diamonds for an advert that the player chose to see.</summary>
    public static void LogAdvert(StatisticLogLocations location, int diamonds) => Write(Spent, Advert, 1, location, (MapReward, diamonds), LastShown);

    /// <summary>The bomb with which a level begins, for an advert that was seen before it.</summary>
    public static void LogStartBomb() => Write(Got, StartBomb, 1, StatisticLogLocations.PRE_LEVEL_REWARD_AD, level: LastShown);

    /// <param name="index">The place, from 0. The first three have prizes of their own.</param>
    public static void LogContestPrize(int index, int eventId) =>
        Write(Got, FirstPlacePrize + Math.Clamp(index, 0, 3), 1, (StatisticLogLocations)(eventId + FirstContest), level: LastShown);

    /// <summary>Says which dialog the player sees, if the server wants to know.</summary>
    public static void LogDialog(StatisticDialogType dialogType, string dialogName = "")
    {
        var type = dialogType.ToString();
        if (!App.SaveData.IsDialogLoggingEnabled(type)) return;
        OrvaneMain.Instance.LogDialogStatistic(new()
        {
            ["dialogType"] = type,
            ["dialogName"] = dialogName.Length > 0 ? dialogName : type,
            ["platform"] = SettingsData.PlatformId,
        });
    }

    static void Write(int action, ItemType itemType, int itemAmount, StatisticLogLocations location, (int? Type, int Amount)? price = null)
    {
        if (ItemId(itemType) is { } id) Write(action, id, itemAmount, location, price);
    }

    /// <param name="level">The one that the row belongs to; otherwise that is the one being played, or the highest that was won.</param>
    static void Write(int action, int id, int itemAmount, StatisticLogLocations location, (int? Type, int Amount)? price = null, int? level = null)
    {
        level ??= App.Location?.Model.LocationData.LevelData.LevelNum ?? App.Models.MapProgressManager.MaxDoneLevel;
        var row = LogRow.Begin(level.Value, LastShown);
        row["action"] = action;
        row["location"] = (int)location;
        row["itemType"] = id;
        row["itemAmount"] = itemAmount;
        if (price is { } paid) (row["itemPType"], row["itemPAmount"]) = paid;
        OrvaneMain.Instance.LogEconomy(row);
    }

    /// <summary>The log numbers the items in its own way, and knows no others.</summary>
    static int? ItemId(ItemType type) => type switch
    {
        ItemType.Diamonds => 1,
        ItemType.HummerBooster => 2,
        ItemType.BombBooster => 3,
        ItemType.ColorBooster => 4,
        ItemType.LevelUpChest => 9,
        _ => null,
    };
}
