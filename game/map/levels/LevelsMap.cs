/// <summary>
/// The scrolling map of all levels. It is put together from parts, of which only those near the view are loaded.
/// </summary>
public sealed partial class LevelsMap : Component
{
    /// <summary>The land and what lies beside it, in the land's units.</summary>
    const float WholeWidth = 3652;

    /// <summary>A notch of the wheel passes about two levels.</summary>
    const float WheelStep = 500;

    [Bind] readonly ScrollView scrollRect = null!;
    [Bind] readonly SceneObject Container = null!;
    [Bind] readonly SceneObject land = null!;
    [Bind] readonly SceneObject characterTransform = null!, quorra = null!, avatar = null!;
    [Bind] readonly List<SceneObject> starsFly = null!;

    readonly List<LevelMapPart> mapParts = [];

    Friend character = null!;
    bool isMapLoading = true;
    Vector2 size;

    /// <summary>Raised once the map stands and can be seen.</summary>
    [Spare] public event Action? OnLevelMapLoaded;

    /// <summary>Raised when the player has chosen a level.</summary>
    public event Action<LevelReachedEventArgs>? LevelSelected;

    /// <summary>Raised when the character has come to a level.</summary>
    [Spare] public event Action<LevelReachedEventArgs>? LevelReached;

    /// <summary>Where the player comes from.</summary>
    public LevelMapScreenData? From { get; set; }

    static MapProgressManager Progress => App.Models.MapProgressManager;

    /// <summary>The button of a level; null while its part of the map is not loaded.</summary>
    public MapLevel? GetLevel(int number) => mapParts.Find(part => part.Contains(number))?.GetLevel(number);

    /// <summary>The place of the part that a level lies in, or -1.</summary>
    public int GetWorldIndex(int levelNumber) => mapParts.FindIndex(part => part.Contains(levelNumber));

    public void OnLevelSelected(int number) => LevelSelected.SafeInvoke(new(number, GetWorldIndex(number)));

    protected override void OnCreated()
    {
        for (var tile = 0; tile < MapTiles.Count; tile++)
        {
            var place = new SceneObject($"Part{tile + 1:D2}", land) { SiblingIndex = tile };
            var area = place.Lay();
            (area.AnchorMin, area.AnchorMax, area.Pivot) = (new(.5f, 0), new(.5f, 0), new(.5f, 0));
            (area.AnchoredPosition, area.SizeDelta) = (new(0, tile * MapTiles.Height), new(MapTiles.Width, MapTiles.Height));
            var part = place.Add<LevelMapPart>();
            part.levelsMap = this;
            part.startNum = 1 + tile * MapTiles.LevelsOnTile;
            part.count = Math.Min(MapTiles.LevelsOnTile, AppConfig.LevelCount + 1 - part.startNum);
            mapParts.Add(part);
        }
        // Its view is only as wide as the player's, but the land beside it is seen as far as the window reaches.
        scrollRect.Object.Get<Mask>()!.Enabled = false;
        scrollRect.WheelStep = WheelStep;
        character = quorra.Add(new Friend { Name = "quorra-map" });
        Binder.Attach<CharacterAvatarHelper>(avatar);
        ScrollActivator();
    }

    protected override void OnStart()
    {
        Progress.OnUpdate += Rebuild;
        Progress.OnLevelOpen += OnLevelOpenUpdate;
        LevelUp.OnAppearChest += AppearLevelUpChest;
        LevelUp.OnAppearKey += AppearLevelUpKey;
        LevelUp.OnChestFly += HideLevelUpChest;
        LevelUp.OnChestOpen += DropLevelUpChest;
        Run(Begin());
    }

    protected override void OnUpdate()
    {
        Fit();
        UpdateLevelMapParts(true);
    }

    /// <summary>A map that is just being left is drawn anew for the next visit.</summary>
    void Rebuild()
    {
        if (UIManager.loadingScreen is null or LevelMapLoaderScreen) UIManager.ChangeScreen<LevelMapLoaderScreen>()?.Initialize(From);
    }

    IEnumerator<Wait> Begin()
    {
        Fit();
        UpdateMaxDoneLevel();
        LevelUp.UpdateEventState();
        UpdateScrollAndSpawnMap();
        yield return Wait.Step;
        if (IsOpening) Run(ShowOpenLevelAnimation());
        else PlaceCharacterToLastUnlockedLevel();
        yield return Wait.Step;
        OnLevelMapLoaded.SafeInvoke();
    }

    /// <summary>How high up the land the player looks.</summary>
    float MiddleOfView => (scrollRect.NormalizedPosition * (Container.Lay().Size.Y - size.Y) + size.Y / 2) / land.Scale.Y;

    /// <summary>
    /// The land always fills the view's width, and with what lies beside it the window's. When the window changes, what the player looks at stays
    /// in the middle, and the first levels at the lower edge.
    /// </summary>
    void Fit()
    {
        var room = Object.Lay().Size;
        var scale = Math.Max(room.X / MapTiles.Width, Object.Host.Screen.Whole.X / WholeWidth);
        if (size == room && land.Scale.X == scale) return;
        var middle = scrollRect.NormalizedPosition > 0 ? MiddleOfView : 0;
        size = room;
        land.Scale = new(scale);
        Container.Lay().Size = new(room.X, mapParts.Count * MapTiles.Height * land.Scale.Y);
        FocusScrollOnPoint(new(0, middle));
    }
}
