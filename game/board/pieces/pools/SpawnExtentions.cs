namespace Loc.Core.SpawnWorks;

/// <summary>The one way by which new pieces come onto the board.</summary>
public static class SpawnExtentions
{
    /// <summary>A piece from the level's pool, made up but not yet on the board.</summary>
    public static Element GetElement(
        this Location loc, ElementType type, int color,
        Directions dir = Directions.Up, ComplexElementType complexElementType = ComplexElementType.NULL)
    {
        var path = loc.Model.Config.Paths.GetElementPath(type) ?? throw new ArgumentException($"{type} can't be placed on the board.", nameof(type));
        var element = loc.View.ElementsPool.GetObject<Element>(path) ?? throw new InvalidOperationException($"The template {path} makes no element.");
        element.Path = path;
        if (element.Colorizer is { } colorizer) colorizer.Color = color;
        if (element.Directioner is { } directioner) directioner.Direction = dir;
        if (element.Sizer is { } sizer)
            (sizer.ComplexElementType, sizer.Size) = (complexElementType, ComplexElementHelper.SizeOfComplexElement(complexElementType, dir, false));
        return element;
    }

    /// <summary>A piece that faces anywhere, for those who place it themselves.</summary>
    public static Element SpawnElement(this Location loc, ElementType type, int color) =>
        loc.GetElement(type, color, loc.Flow.Random.RandomEnum<Directions>());

    /// <param name="isLocked">The new piece ignores hits until it is unlocked.</param>
    public static Element SpawnAndAddElement(
        this Location loc, ElementType type, Point point, int color, bool isLocked = false,
        Directions dir = Directions.Up, ComplexElementType complexElementType = ComplexElementType.NULL)
    {
        var element = loc.GetElement(type, color, dir, complexElementType);
        loc.Grid[point] = element;
        element.Tweener.ApplyPosition();
        element.OnAdd();
        if (element.Armor is { } armor) armor.IsLocked = isLocked;
        return element;
    }

    /// <summary>
    /// A piece as a level or a record describes it: turned, with its own hit points, and in all the cells that it takes. What stands there goes.
    /// </summary>
    /// <param name="hp">0 for those that are usual for its kind.</param>
    public static Element SpawnWhole(
        this Location loc, ElementType type, Point point, int color, Directions direction, ComplexElementType size, int hp)
    {
        loc.Grid[point]?.TakeOff();
        var element = loc.SpawnAndAddElement(type, point, color, false, direction, size);
        if (hp != 0) element.Armor?.Initialize(hp);
        if (element.Sizer is { } sizer) loc.SpawnSubordinates(element, sizer.Size);
        return element;
    }

    /// <summary>Puts a new piece into a cell, in the place of what is there.</summary>
    public static Element ConvertCell(this Location loc, Point point, ElementType typeToConvert, int color) =>
        loc.Grid[point] is { } element
            ? loc.ConvertElement(element, typeToConvert, color, ElementType.Null)
            : loc.SpawnAndAddElement(typeToConvert, point, color);

    /// <summary>Replaces a piece; only one that goes for no reason (<see cref="ElementType.Null"/>) goes without score.</summary>
    public static Element ConvertElement(this Location loc, Element element, ElementType typeToConvert, int color, ElementType origin)
    {
        var point = element.Point;
        Remove(element, origin);
        return loc.SpawnAndAddElement(typeToConvert, point, color);
    }

    /// <summary>Replaces a piece with a show; the new piece is there when the show has ended.</summary>
    public static IEnumerator<Wait> ConvertElementAnimated(this Location loc, Element element, ElementType typeToConvert, int color,
        ElementType origin)
    {
        var point = element.Point;
        Remove(element, origin);
        yield return loc.View.Effects.ShowBombAdd(typeToConvert.ToString(), color, point).Ended;
        loc.SpawnAndAddElement(typeToConvert, point, color);
    }

    public static AreaExplosionBullet SpawnAreaBullet(this Location loc, Point p) => loc.GetBullet<AreaExplosionBullet>(BulletType.Area, p);

    public static DirectionExplosionBullet SpawnDirectionBullet(this Location loc, Point p) =>
        loc.GetBullet<DirectionExplosionBullet>(BulletType.Direction, p);

    static T GetBullet<T>(this Location loc, BulletType type, Point p) where T : BaseExplosionBullet
    {
        var bullet = loc.View.ElementsPool.GetObject<T>(loc.Model.Config.Paths.BulletPaths[type])!;
        bullet.Object.Position = p.ToVector();
        return bullet;
    }

    /// <summary>A large piece takes the cells to the right of its own and below; a hit on one of them is a hit on it.</summary>
    static void SpawnSubordinates(this Location loc, Element element, Point size)
    {
        var anchor = element.Point;
        for (var x = 0; x < size.X; x++)
            for (var y = 0; y < size.Y; y++)
            {
                var point = (anchor + new Point(x, -y)).ToLayer(anchor.Layer);
                if (point == anchor || !loc.Grid.IsOnField(point)) continue;
                loc.Grid[point]?.TakeOff();
                var part = loc.SpawnAndAddElement(ElementType.BaseSubordinate, point, 0);
                Follow(part.Armor as SubordinateArmor, element.Armor);
                element.Coordinator?.AddPoint(point);
            }
    }

    static void Follow(SubordinateArmor? part, BaseArmor? whole)
    {
        if (part == null || whole == null) return;
        part.CoordinatorArmor = whole;
        (part.OneWaveHitOnStep, part.OneDirectHitOnStep, part.BlockHit) = (whole.OneWaveHitOnStep, whole.OneDirectHitOnStep, whole.BlockHit);
    }

    static void Remove(Element element, ElementType origin) =>
        element.Armor?.Hit(origin, origin == ElementType.Null ? HitType.UndetectableKill : HitType.ForceKill);
}
