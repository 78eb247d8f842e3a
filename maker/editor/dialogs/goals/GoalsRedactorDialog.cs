using Redactor.Restrictions;

namespace Redactor;

/// <summary>Sets what a level asks for and what comes from above. Each change is in the level at once.</summary>
public sealed class GoalsRedactorDialog : BaseRedactorDialog
{
    LevelConfigData level = new();

    /// <summary>One thing can be asked for in several ways, so each change may be seen in other panels too.</summary>
    event Action? Changed;

    [Bind] readonly ItemsGenerator counts = null!, pairs = null!, statics = null!, spawns = null!;

    public void Initialize(LevelConfigData data)
    {
        level = data;
        for (byte color = 0; color < ColorsConfigData.Count; color++) AddCount(counts, new() { Color = color });
        AddCount(counts, new() { Element = ElementType.LinearBombs });
        foreach (var kind in PieceTable.All.Where(static kind => kind.Goal == GoalUse.Some && !DirectedBomb.IsDirectedType(kind.Type)))
            AddCount(counts, new() { Element = kind.Type });
        foreach (var pair in Pairs()) AddCount(pairs, pair);
        foreach (var kind in PieceTable.All.Where(static kind => kind.Goal == GoalUse.All)) AddStatic(kind.Type);
        foreach (var spawn in SpawnTypesConfigData.GetDeafultConfigs().Where(static spawn => spawn.Type != ElementType.Simple)) AddSpawn(spawn.Type);
        Changed.SafeInvoke();
    }

    /// <summary>All bombs that do something when they are swapped with each other, in the order that the level has them in.</summary>
    IEnumerable<RemoveTaskConfigData> Pairs()
    {
        var (bombs, reactions) = (CombinationRestriction.Advanced, new ReactionsConfig());
        for (var one = 0; one < bombs.Count; one++)
            for (var other = one; other < bombs.Count; other++)
            {
                if (reactions.FindCommand(bombs[one], bombs[other]) == null) continue;
                var turned = new RemoveTaskConfigData { Element = bombs[other], AdditionalElement = bombs[one] };
                yield return Find(turned) != null ? turned : new() { Element = bombs[one], AdditionalElement = bombs[other] };
            }
    }

    void AddCount(ItemsGenerator place, RemoveTaskConfigData task)
    {
        var panel = place.Generate<CountTaskPanel>();
        panel.Initialize(task);
        Changed += () => panel.Count = Find(task) is { IsStatic: false, IsSpawnable: false } known ? known.Count : 0;
        panel.OnValueChange += () =>
            Set(panel.Count > 0,
                new() { Element = task.Element, AdditionalElement = task.AdditionalElement, Color = task.Color, Count = panel.Count });
    }

    void AddStatic(ElementType type)
    {
        var panel = statics.Generate<StaticelementTaskPanel>();
        panel.Initialize(type);
        Changed += () => panel.IsWanted = Find(new() { Element = type }) is { IsStatic: true };
        panel.OnValueChange += () => Set(panel.IsWanted, new() { Element = type, IsStatic = true });
    }

    void AddSpawn(ElementType type)
    {
        var panel = spawns.Generate<SpawnTaskPanel>();
        panel.Initialize(level.SpawnTypes.GetConfigData(type) ?? new() { Type = type });
        Changed += () => panel.IsTask = IsSpawnTask();
        panel.OnValueChange += () =>
        {
            var entry = panel.GetTypeData(type);
            level.SpawnTypes.SetSpawnType(entry);
            if (panel.IsTask || IsSpawnTask()) Set(panel.IsTask, new() { Element = type, Count = entry.Total, IsSpawnable = true });
        };

        bool IsSpawnTask() => Find(new() { Element = type }) is { IsSpawnable: true };
    }

    RemoveTaskConfigData? Find(RemoveTaskConfigData like) => level.Goals.Tasks.Find(like.Equals);

    void Set(bool isWanted, RemoveTaskConfigData task)
    {
        level.Goals.Replace(Find(task), isWanted ? task : null);
        Changed.SafeInvoke();
    }
}
