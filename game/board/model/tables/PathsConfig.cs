namespace Loc.Models.Config;

/// <summary>The templates of elements and bullets, below the root of the resource templates.</summary>
public sealed class PathsConfig
{
    static readonly Dictionary<ElementType, string> elementPaths = FindElementPaths();

    static readonly Dictionary<BulletType, string> bulletPaths = new()
    {
        [BulletType.Area] = "Bullets/AreaExplosionBullet",
        [BulletType.Direction] = "Bullets/DirectionExplosionBullet",
    };

    public IReadOnlyDictionary<ElementType, string> ElementPaths => elementPaths;

    public IReadOnlyDictionary<BulletType, string> BulletPaths => bulletPaths;

    /// <summary>Null, after a line in the log, for a kind that has no template of its own.</summary>
    public string? GetElementPath(ElementType type) => Find(elementPaths, type, "Unknown element");

    [Spare] public string? GetBulletPath(BulletType type) => Find(bulletPaths, type, "Unknown bullet");

    static Dictionary<ElementType, string> FindElementPaths()
    {
        var paths = new Dictionary<ElementType, string> { [ElementType.Null] = "" };
        foreach (var kind in PieceTable.All) paths[kind.Type] = $"Elements/{Folder(kind)}{Name(kind.Type)}";
        return paths;
    }

    static string Folder(PieceKind kind) => kind switch
    {
        { Type: ElementType.Jelly } => "",
        { Type: ElementType.SpinShooter } => "Shooters/",
        { Type: ElementType.StaticSpinShooter or ElementType.SideVulnerable or ElementType.Lighter or ElementType.Form } => "Static/",
        BombKind => "Bombs/",
        BlockerKind => "Blockers/",
        TreasureKind or BasketKind => "DropDown/",
        _ => "",
    };

    static string Name(ElementType type) => type == ElementType.DropDownThroughBasket ? "DropDownThroughtBasket" : $"{type}";

    static string? Find<T>(Dictionary<T, string> paths, T type, string complaint) where T : notnull
    {
        if (paths.TryGetValue(type, out var path)) return path;
        Log.Error(complaint);
        return null;
    }
}
