using Orvane;

/// <summary>The player: diamonds, lives and boosters.</summary>
public sealed class UserData
{
    /// <summary>Raised when the player becomes a paying one, who sees no adverts.</summary>
    public event Action<bool>? UserIsPaidChanged;

    public SyncedDiamonds Coins { get; } = new();
    public LivesData Lives { get; } = new();
    public IReadOnlyList<BoosterData> Boosters { get; } = [new(BoosterType.HummerBooster), new(BoosterType.BombBooster), new(BoosterType.ColorBooster)];

    public bool IsPaidUser => OrvaneMain.Instance.IsPayUser;

    public BoosterData? GetBoosterData(BoosterType type) => Boosters.FirstOrDefault(booster => booster.Type == type);

    /// <summary>Makes diamonds or boosters the player's. False for anything else, which can only be looked at.</summary>
    public bool Give(ItemType item, int count)
    {
        if (item == ItemType.Diamonds) Coins.AddDiamonds(count);
        else if (ItemHelper.GetBooster(item) is { } type) GetBoosterData(type)!.AddBooster(count);
        else return false;
        return true;
    }

    /// <summary>Begins to listen to the cloud.</summary>
    public void Initialize()
    {
        OrvaneMain.Instance.EventDisableAds += () => UserIsPaidChanged.SafeInvoke(true);
        OrvaneMain.Instance.EventAddSomeBatch += OnTakeGift;
    }

    /// <summary>Somebody has given the player these things: they come in the next quiet moment.</summary>
    static void OnTakeGift(List<ItemTransaction> gifts)
    {
        foreach (var gift in gifts) App.Controllers.BatchDialogQueue.Add(gift, OrvaneMain.Instance.OnGiftTaken);
    }
}
