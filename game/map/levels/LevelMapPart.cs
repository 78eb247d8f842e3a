/// <summary>A stretch of the map. It always takes its room, but its picture and its levels exist only while it is near the view.</summary>
public sealed class LevelMapPart : Component
{
    const int Unloaded = -1;

    readonly List<MapLevel> mapLevels = [];

    /// <summary>The number of the first level that lies here.</summary>
    public int startNum { get; set; } = 1;
    public int count { get; set; } = AppConfig.LevelCount;
    public LevelsMap levelsMap { get; set; } = null!;

    /// <summary>The number of the loaded content, counted from 1.</summary>
    public int Id { get; private set; } = Unloaded;
    public SceneObject? Container { get; private set; }

    public bool IsLoaded => Id >= 0;

    public bool Contains(int level) => level >= startNum && level < startNum + count;

    public MapLevel? GetLevel(int levelNum) => mapLevels.Find(level => level.number == levelNum);

    /// <summary>Brings in the picture and the levels of a tile.</summary>
    public void Init(int id)
    {
        Id = id;
        var tile = id - 1;
        Container = SceneObject.Build("Content", Object, content =>
        {
            content.Lay().Fill();
            var ground = content.Add<Sprite>();
            (ground.Name, ground.IsTile) = (MapTiles.Picture(tile), true);
        });
        var life = new SceneObject("Life", Container);
        life.Lay().Fill();
        life.Add(new SceneryLife { Scene = MapTiles.Scene(tile) });
        Container.Add<MapWings>().Show(tile);
        for (var i = 0; i < count; i++)
        {
            var level = Object.Host.Templates.Create(nameof(MapLevel), Container).Get<MapLevel>()!;
            level.Object.Lay().AnchoredPosition = MapTiles.Point(tile, i);
            (level.number, level.levelMap) = (startNum + i, levelsMap);
            mapLevels.Add(level);
        }
        SetLevels();
    }

    public void DeInit()
    {
        Id = Unloaded;
        mapLevels.Clear();
        Container?.Destroy();
        Container = null;
    }

    /// <summary>Shows how far the player has come. A level that is about to be opened with a show still waits for it.</summary>
    public void SetLevels()
    {
        var progress = App.Models.MapProgressManager;
        var (maxDone, isOpening) = (progress.MaxDoneLevel, levelsMap.IsOpening);
        foreach (var level in mapLevels)
        {
            var state = level.number == maxDone + 1 ? isOpening ? MapLevelState.LOCKED : MapLevelState.MAXDONE
                : progress.LastUnlockedLevel >= level.number ? MapLevelState.COMPLETED : MapLevelState.LOCKED;
            level.UpdateState(progress.LoadLevelStarsCount(level.number), state, false, isOpening && level.number == maxDone);
        }
    }
}
