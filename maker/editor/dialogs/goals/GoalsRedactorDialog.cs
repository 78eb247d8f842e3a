namespace Redactor;

/// <summary>Sets what a level asks for and what comes from above. Each change is in the level at once.</summary>
public sealed class GoalsRedactorDialog : BaseRedactorDialog
{
    static readonly ElementType[] Counted =
    [
        ElementType.LinearBombs, ElementType.AreaBomb, ElementType.FlyBomb, ElementType.ColorBomb, ElementType.SuperBomb, ElementType.SpinShooter, ElementType.DropDown,
    ];

    /// <summary>Lamps and treasures under the sweets become goals by themselves.</summary>
    static readonly ElementType[] Statics =
    [
        ElementType.SimpleBlocker, ElementType.BlockerLock, ElementType.Jelly, ElementType.MovableBlocker, ElementType.WakeUpBlocker, ElementType.SideVulnerable,
        ElementType.SpreadingBlocker, ElementType.AlternativeSpreadingBlocker, ElementType.GainerBlocker, ElementType.ElementsBasketBlocker,
    ];

    static readonly ElementType[] Spawns = [ElementType.DropDown, ElementType.DropDownFloated, ElementType.MovableBlocker, ElementType.SpinShooter];

    LevelConfigData level = new();

    [Bind] readonly ItemsGenerator counts = null!, statics = null!, spawns = null!;

    public void Initialize(LevelConfigData data)
    {
        level = data;
        for (byte color = 0; color < ColorsConfigData.Count; color++) AddCount(ElementType.Simple, color);
        foreach (var type in Counted) AddCount(type, 0);
        foreach (var type in Statics) AddStatic(type);
        foreach (var type in Spawns) AddSpawn(type);
    }

    void AddCount(ElementType type, byte color)
    {
        var panel = counts.Generate<CountTaskPanel>();
        panel.Initialize(type, color, Find(type, color) is { IsStatic: false, IsSpawnable: false } task ? task.Count : 0);
        panel.OnValueChange += () => Set(panel.Count > 0, new() { Element = type, Color = color, Count = panel.Count });
    }

    void AddStatic(ElementType type)
    {
        var panel = statics.Generate<StaticelementTaskPanel>();
        panel.Initialize(type, Find(type) is { IsStatic: true });
        panel.OnValueChange += () => Set(panel.IsWanted, new() { Element = type, IsStatic = true });
    }

    void AddSpawn(ElementType type)
    {
        var panel = spawns.Generate<SpawnTaskPanel>();
        panel.Initialize(level.SpawnTypes.GetConfigData(type) ?? new() { Type = type }, Find(type) is { IsSpawnable: true });
        panel.OnValueChange += () =>
        {
            var entry = panel.GetTypeData(type);
            level.SpawnTypes.SetSpawnType(entry);
            if (panel.IsTask || Find(type) is { IsSpawnable: true }) Set(panel.IsTask, new() { Element = type, Count = entry.Total, IsSpawnable = true });
        };
    }

    /// <summary>Two bombs that are to be swapped are another matter.</summary>
    RemoveTaskConfigData? Find(ElementType type, byte color = 0) =>
        level.Goals.Tasks.Find(task => task.Element == type && task.Color == color && !task.HasAdditional());

    void Set(bool isWanted, RemoveTaskConfigData task)
    {
        var known = Find(task.Element, task.Color);
        if (!isWanted && known != null) level.Goals.RemoveTask(known);
        else if (isWanted && known != null) level.Goals.UpdateTask(task);
        else if (isWanted) level.Goals.AddTask(task);
    }
}
