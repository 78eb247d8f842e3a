using System.Text.Json.Serialization;

namespace Loc.Models.Config;

/// <summary>The element kinds that spawn in a level. A level without a list of its own has the default one.</summary>
public sealed class SpawnTypesConfigData
{
    [JsonPropertyName("TC")]
    public List<TypeConfigData>? typeConfigs { get; set; }

    /// <summary>New entries each time, so that a level that changes its own leaves the others alone.</summary>
    public static List<TypeConfigData> GetDeafultConfigs() =>
    [
        new() { Type = ElementType.Simple, IsActive = true },
        new() { Type = ElementType.SpinShooter },
        new() { Type = ElementType.MovableBlocker },
        new() { Type = ElementType.DropDownFloated, MaxOnField = 1, MaxMoves = 1, MinMoves = 1 },
        new() { Type = ElementType.DropDown, MaxOnField = 1, MaxMoves = 1, MinMoves = 1 },
    ];

    public void Reset() => typeConfigs = GetDeafultConfigs();

    /// <summary>Completes the level's list with the default entries of the kinds that it doesn't name.</summary>
    public List<TypeConfigData> TryMargeWithDefaultList()
    {
        var list = typeConfigs ??= GetDeafultConfigs();
        foreach (var config in GetDeafultConfigs())
            if (!list.Exists(known => known.Type == config.Type)) list.Add(config);
        return list;
    }

    public TypeConfigData? GetConfigData(ElementType type) => TryMargeWithDefaultList().Find(config => config.Type == type);

    /// <summary>Puts the entry in the place of every one of its kind.</summary>
    public void SetSpawnType(TypeConfigData entry)
    {
        var list = TryMargeWithDefaultList();
        for (var i = 0; i < list.Count; i++)
            if (list[i].Type == entry.Type) list[i] = entry;
    }
}
