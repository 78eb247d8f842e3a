using System.Globalization;

namespace Orvane;

/// <summary>What the cloud layer keeps on this device. Each value is written as soon as it changes.</summary>
public sealed class CloudLocalSave
{
    readonly Settings settings = Host.One<Settings>();

    /// <summary>The player's row on the server, empty until there is one.</summary>
    public LocalSaveString PlayerId { get; } = new("cloud.playerId");

    /// <summary>This device's row on the server.</summary>
    public LocalSaveString CurrentDevice { get; } = new("cloud.CurrentDevice");
    public LocalSaveString DeviceIFA { get; } = new("cloud.deviceIFA", DeviceIdManager.GetDeviceUID());
    public LocalSaveString AdID { get; } = new("cloud.adID");
    public LocalSaveInt MaxDoneLevel { get; } = new("cloud.maxDoneLevel");
    public LocalSaveInt DiamondCount { get; } = new("cloud.diamondCount", CloudDiamondsManager.StartDiamondCount);
    public LocalSaveInt RealDiamondCount { get; } = new("cloud.realDiamondCount");

    /// <summary>The diamonds hold a change that the server may not have.</summary>
    public LocalSaveBool IsDirty { get; } = new("cloud.isDirty");
    public LocalSaveBool WasAnyPurchase { get; } = new("cloud.wasAnyPurchase");
    /// <summary>The game was started before.</summary>
    public LocalSaveBool WasPlay { get; } = new("cloud.wasPlay");

    /// <summary>How often the game was started again.</summary>
    public LocalSaveInt AllSessionCount { get; } = new("cloud.allSessionCount");

    /// <summary>Sessions that the server has not counted yet.</summary>
    public LocalSaveInt OfflineSessionsCount { get; } = new("cloud.offlineSessionsCount");
    public LocalSaveInt SmartDailyBonusIndex { get; } = new("cloud.SmartDailyBonusIndex", 1);
    public LocalSaveBool IsUserInsideGDPRRegion { get; } = new("cloud.isUserInsideGDPRRegion", true);

    /// <summary>The player who has paid while the server does not know it yet.</summary>
    public LocalSaveString PaidUser { get; } = new("OrvaneMain.PAID_USER_KEY");

    readonly LocalSaveString smartDailyBonusDate = new("cloud.lastSmartDailyBonusDate", DateText(DateTime.MinValue));
    readonly LocalSaveFloat initStep = new("cloud.InitStep");

    /// <summary>When the daily bonus was taken last, local time.</summary>
    public DateTime SmartDailyBonusDate
    {
        get => DateTime.TryParse(smartDailyBonusDate.Value, CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;
        set => smartDailyBonusDate.Value = DateText(value);
    }

    /// <summary>How far the player came on the way from the first start into the game, such as 119.1.</summary>
    public decimal InitStep
    {
        get => (decimal)initStep.Value;
        set => initStep.Value = (float)value;
    }

    /// <summary>Changes of consent that the server does not know yet.</summary>
    public List<ConcentChangeLogData> ConsentLogs
    {
        get => [.. settings.GetTexts("cloud.ConsentLogs").Select(Json.Read<ConcentChangeLogData>).OfType<ConcentChangeLogData>()];
        set => settings.Set("cloud.ConsentLogs", value.ConvertAll(Json.Write));
    }

    /// <summary>Diamonds, identity and purchases stay.</summary>
    public void ClearProgress()
    {
        SmartDailyBonusDate = DateTime.MinValue;
        SmartDailyBonusIndex.Value = 1;
        MaxDoneLevel.Value = 0;
    }

    /// <summary>The device keeps its own id, and what is still owed to the server stays noted.</summary>
    public void ClearAllData()
    {
        ClearProgress();
        ConsentLogs = [];
        IStoredValue[] values =
        [
            PlayerId, CurrentDevice, AdID, DiamondCount, RealDiamondCount, IsDirty, WasAnyPurchase, AllSessionCount, OfflineSessionsCount,
            IsUserInsideGDPRRegion, initStep,
        ];
        foreach (var value in values) value.Reset();
    }

    static string DateText(DateTime date) => date.ToString(CultureInfo.InvariantCulture);
}
