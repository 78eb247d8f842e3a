namespace Loc.Models.Config;

/// <summary>The templates of elements and bullets, below the root of the resource templates.</summary>
public sealed class PathsConfig
{
    static readonly Dictionary<ElementType, string> elementPaths = new()
    {
        [ElementType.Null] = "",
        [ElementType.Empty] = "Elements/Empty",
        [ElementType.Simple] = "Elements/Simple",
        [ElementType.AreaBomb] = "Elements/Bombs/AreaBomb",
        [ElementType.ColorBomb] = "Elements/Bombs/ColorBomb",
        [ElementType.RowBomb] = "Elements/Bombs/RowBomb",
        [ElementType.ColumnBomb] = "Elements/Bombs/ColumnBomb",
        [ElementType.FlyBomb] = "Elements/Bombs/FlyBomb",
        [ElementType.SuperBomb] = "Elements/Bombs/SuperBomb",
        [ElementType.SimpleBlocker] = "Elements/Blockers/SimpleBlocker",
        [ElementType.BlockerLock] = "Elements/Blockers/BlockerLock",
        [ElementType.SpreadingBlocker] = "Elements/Blockers/SpreadingBlocker",
        [ElementType.AlternativeSpreadingBlocker] = "Elements/Blockers/AlternativeSpreadingBlocker",
        [ElementType.GainerBlocker] = "Elements/Blockers/GainerBlocker",
        [ElementType.MovableBlocker] = "Elements/Blockers/MovableBlocker",
        [ElementType.WakeUpBlocker] = "Elements/Blockers/WakeUpBlocker",
        [ElementType.ElementsBasketBlocker] = "Elements/Blockers/ElementsBasketBlocker",
        [ElementType.Jelly] = "Elements/Jelly",
        [ElementType.Faucet] = "Elements/Faucet",
        [ElementType.Gravitation] = "Elements/Gravitation",
        [ElementType.DropDown] = "Elements/DropDown/DropDown",
        [ElementType.DropDownFloated] = "Elements/DropDown/DropDownFloated",
        [ElementType.DropDownFieldBasket] = "Elements/DropDown/DropDownFieldBasket",
        [ElementType.DropDownColumnBasket] = "Elements/DropDown/DropDownColumnBasket",
        [ElementType.DropDownThroughBasket] = "Elements/DropDown/DropDownThroughtBasket",
        [ElementType.Lighter] = "Elements/Static/Lighter",
        [ElementType.Form] = "Elements/Static/Form",
        [ElementType.SideVulnerable] = "Elements/Static/SideVulnerable",
        [ElementType.StaticSpinShooter] = "Elements/Static/StaticSpinShooter",
        [ElementType.SpinShooter] = "Elements/Shooters/SpinShooter",
        [ElementType.Pipe] = "Elements/Pipe",
        [ElementType.BaseSubordinate] = "Elements/BaseSubordinate",
        [ElementType.BackCollectable] = "Elements/BackCollectable",
    };

    static readonly Dictionary<BulletType, string> bulletPaths = new()
    {
        [BulletType.Area] = "Bullets/AreaExplosionBullet",
        [BulletType.Direction] = "Bullets/DirectionExplosionBullet",
    };

    public IReadOnlyDictionary<ElementType, string> ElementPaths => elementPaths;

    public IReadOnlyDictionary<BulletType, string> BulletPaths => bulletPaths;

    public static bool HasTemplate(ElementType type) => elementPaths.TryGetValue(type, out var path) && path != "";

    /// <summary>Null, after a line in the log, for a kind that has no template of its own.</summary>
    public string? GetElementPath(ElementType type) => Find(elementPaths, type, "Unknown element");

    public string? GetBulletPath(BulletType type) => Find(bulletPaths, type, "Unknown bullet");

    static string? Find<T>(Dictionary<T, string> paths, T type, string complaint) where T : notnull
    {
        if (paths.TryGetValue(type, out var path)) return path;
        Log.Error(complaint);
        return null;
    }
}
