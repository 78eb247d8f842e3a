/// <summary>One kind of booster: how many the player owns, and how its button looks.</summary>
public sealed class BoosterData(BoosterType type)
{
    /// <summary>The order in which the button of a selected booster is drawn: over the board and everything that comes with the booster.</summary>
    public const int OrderLocation = 10500;

    /// <summary>The lessons that teach the boosters, two for each: first its button, then where to use it.</summary>
    public static IReadOnlyList<LevelTipBoosterMaper> TipsBoosterMap { get; } =
    [
        new(AppConfig.FirstBoosterLevel, 1, BoosterType.HummerBooster, UsePresetPos: true),
        new(AppConfig.FirstBoosterLevel, 2, BoosterType.HummerBooster, UsePresetPos: false),
        new(AppConfig.SecondBoosterLevel, 3, BoosterType.BombBooster, UsePresetPos: true),
        new(AppConfig.SecondBoosterLevel, 4, BoosterType.BombBooster, UsePresetPos: false),
        new(AppConfig.ThirdBoosterLevel, 5, BoosterType.ColorBooster, UsePresetPos: true),
        new(AppConfig.ThirdBoosterLevel, 6, BoosterType.ColorBooster, UsePresetPos: false),
    ];

    public BoosterType Type => type;

    /// <summary>What the player owns.</summary>
    public ActiveData<int> Count { get; } = new(0);

    /// <summary>A tutorial lends one. It is never part of <see cref="Count"/>, so that it can't be saved.</summary>
    public bool IsTipsBooster { get; private set; }

    /// <summary>What can be used now.</summary>
    public int Charges => Count.Value + (IsTipsBooster ? 1 : 0);

    /// <summary>Unlocked for the level that is being shown or played.</summary>
    public bool IsAvalible { get; private set; }

    /// <summary>Its button takes touches.</summary>
    public ActiveData<bool> Enabled { get; } = new(true);

    /// <summary>The button lies over everything else, at <see cref="ButtonSortingOrder"/>.</summary>
    public bool IsUpper { get; private set; }

    /// <summary>The player aims with it.</summary>
    public bool IsSelected { get; private set; }

    public int ButtonSortingOrder { get; private set; }

    /// <summary>Raised when the button must look different.</summary>
    public event Action? UpdateButtonStateView;

    /// <summary>Raised when the booster is taken up and when it is used; a tutorial listens.</summary>
    public event Action? OnUseBoosterInTips;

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

    /// <summary>Takes one away: the lent one first.</summary>
    public void UseBooster()
    {
        if (IsTipsBooster) PutBack();
        else AddBooster(-1);
    }

    /// <summary>Lends one, and shows the button over the tutorial, which is drawn at this order.</summary>
    public void AddFakeBooster(int sortingOrder)
    {
        IsTipsBooster = true;
        Show(isUpper: true, isSelected: false, sortingOrder + 1);
    }

    public void Select() => Show(isUpper: true, isSelected: true, OrderLocation);

    /// <summary>The button looks as usual again, and what was lent is gone.</summary>
    public void PutBack()
    {
        IsTipsBooster = false;
        Show(isUpper: false, isSelected: false, OrderLocation);
    }

    public void UseInTipsInvoke() => OnUseBoosterInTips.SafeInvoke();

    /// <summary>Levels that are being edited have all boosters.</summary>
    public void SetBoosterAvailable(LocationData level) => IsAvalible = level.Number >= BoosterStartLevel || level.NonProductionEditorLevel();

    public void SetBoosterAvailableOnMap(int levelNum) => IsAvalible = levelNum >= BoosterStartLevel;

    void Show(bool isUpper, bool isSelected, int order)
    {
        (IsUpper, IsSelected, ButtonSortingOrder) = (isUpper, isSelected, order);
        UpdateButtonStateView.SafeInvoke();
    }
}
