/// <summary>The player: diamonds, lives and boosters. By it the cloud layer also learns how far the player has come.</summary>
public sealed class UserData : LocalPlayer
{
    Action<bool>? paidChanged;

    /// <summary>Raised when the player becomes a paying one, who sees no adverts.</summary>
    public event Action<bool>? UserIsPaidChanged { add => paidChanged = paidChanged.With(value); remove => paidChanged -= value; }

    public SyncedDiamonds Coins { get; } = new();
    public LivesData Lives { get; } = new();
    public BoosterData[] Boosters { get; } =
        [new(BoosterType.HummerBooster), new(BoosterType.BombBooster), new(BoosterType.ColorBooster)];

    public bool IsPaidUser => OrvaneMain.Instance.IsPayUser;

    public override bool HasAcceptedPolicy => App.Models.ResolverGDPR.IsPPAccepted;
    public override bool SendsErrors => App.SaveData.SendErrors.Value;
    public override DateTime InstallDate => App.SaveData.InstallDate.Value;
    public override int MaxDoneLevel => App.Models.MapProgressManager.MaxDoneLevel;

    public override IReadOnlyList<int> BoosterCounts
    {
        get => Array.ConvertAll(Boosters, static booster => booster.Count.Value);
        set
        {
            for (var i = 0; i < Boosters.Length; i++) Boosters[i].Count.Value = value[i];
            App.SaveData.Save();
        }
    }

    public override IReadOnlyList<int> BoosterPrices =>
        Array.ConvertAll(Boosters, static booster => App.Models.BoosterStore.Items[booster.Type].Price.Value);

    public override (int Score, int Stars) GetResult(int level) => (App.SaveData.GetScoreCount(level), App.SaveData.GetStarsCount(level));

    public override void TakeBetter(int maxDoneLevel, IReadOnlyCollection<(int Level, int Score, int Stars)> results) =>
        App.Models.MapProgressManager.OnMaxDoneUpdateFromServer(maxDoneLevel, results);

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
        OrvaneMain.Instance.EventDisableAds += () => paidChanged.SafeInvoke(true);
        OrvaneMain.Instance.EventAddSomeBatch += OnTakeGift;
    }

    /// <summary>Somebody has given the player these things: they come in the next quiet moment.</summary>
    static void OnTakeGift(List<ItemTransaction> gifts)
    {
        foreach (var gift in gifts) App.Controllers.BatchDialogQueue.Add(gift, OrvaneMain.Instance.OnGiftTaken);
    }
}
