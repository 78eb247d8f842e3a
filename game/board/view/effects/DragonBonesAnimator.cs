namespace Loc.View.Animations;

/// <summary>
/// Plays the board's effects at its cells. Everything can be shown: where an effect has no picture of its own a plain one stands in.
/// </summary>
public sealed class DragonBonesAnimator : LocContext
{
    /// <summary>The colour of what has none of its own.</summary>
    const int Gold = 4;

    static int OverBoard(int offset) => SortingHelper.GetSortingOrder(Layer.Blocker, offset);

    static int Beside(Point point, int offset) => SortingHelper.GetSortingOrder(point.Layer, offset);

    public ConfiguredDragonBonesAnimation ShowSimpleMatchAnimation(Vector2 position, int color, Layer layer)
    {
        var animation = Show(Effector.SimpleMatchAnimationPath(color), new(0, 0, layer));
        animation.Object.Position = position;
        return animation;
    }

    /// <summary>A piece that counts for a goal, or goes into a bomb, flies off whole out of a burst of gold.</summary>
    public ConfiguredDragonBonesAnimation ShowMatchTaskAnimation(Point point) =>
        Show(Effector.MatchTaskAnimationPath, point, order: Beside(point, -1));

    /// <summary>Rays turn behind a treasure of so many cells, which stands on its upper left one.</summary>
    public ConfiguredDragonBonesAnimation ShowTreasure(Point point, Point size)
    {
        var animation = Show(Effector.TreasurePath, point, order: Beside(point, -1));
        animation.Object.Position += new Vector2(size.X - 1, 1 - size.Y) * (LocConfig.CellSize / 2f);
        animation.Object.Scale = new((size.X + size.Y) / 2f);
        return animation;
    }

    /// <summary>A wind goes round the board.</summary>
    public ConfiguredDragonBonesAnimation ShowShuffle(Point boardSize)
    {
        var animation = Show(Effector.ShufflePath, default, order: OverBoard(1));
        animation.Object.Position = new Vector2(boardSize.X - 1, boardSize.Y - 1) * (LocConfig.CellSize / 2f);
        return animation;
    }

    /// <summary>A blocker takes this cell, or grows where it stands.</summary>
    public void ShowGrowth(Element blocker) => Show(Effector.GrowthPath(blocker.Type), blocker.Point).Pose(blocker);

    /// <summary>The piece that goes into the birth of a bomb keeps its colour until the flash, though the bomb may have none.</summary>
    public SpawnAnimation ShowSpawnAnimation(Point point, ElementType type, int color) =>
        (SpawnAnimation)Colour(Math.Max(0, color), Show(Effector.SpawnAnimationPath(type, color), point));

    public ConfiguredDragonBonesAnimation ShowBombAdd(string name, int color, Point point) =>
        Colour(Math.Max(0, color), Show(Effector.BombAddPath(name, color), point));

    /// <summary>Glows until it is stopped.</summary>
    public ConfiguredDragonBonesAnimation ShowHintAnimation(Point point) =>
        Show(Effector.HintAnimationPath, point, order: Beside(point, -1), loop: true);

    public ConfiguredDragonBonesAnimation ShowLineExplosionAnimation(Point point, int color, Point direction) =>
        Turn(End(Show(Effector.LineExplosionAnimationPath(color), point)), direction.Y != 0 ? -90 : 0);

    public ConfiguredDragonBonesAnimation ShowAreaBombExplosion(Point point, int color, int radius)
    {
        var animation = Show(radius > 1 ? Effector.GreatBlastPath(color) : Effector.AreaBombExplosionPath(color), point);
        animation.Object.Scale = new((2 * radius + 1) / 3f);
        return animation;
    }

    public ConfiguredDragonBonesAnimation ShowFlightBombStartAnimation(Point point, int color) =>
        Show(Effector.FlyBombStartPath(color), point, Beside(point, 3));

    public ConfiguredDragonBonesAnimation ShowFlyBombHit(Point point) => Show(Effector.FlyBombHitPath, point);

    public ConfiguredDragonBonesAnimation ShowColorBombStart(Point point, ColorAnimationsType type) =>
        Show(Effector.ColorBombStartPath(type), point, OverBoard(2));

    /// <summary>Circles until it is stopped.</summary>
    public ConfiguredDragonBonesAnimation ShowColorBombLoop(Point point, ColorAnimationsType type) =>
        Show(Effector.ColorBombLoopPath(type), point, order: OverBoard(2), loop: true);

    public ConfiguredDragonBonesAnimation ShowColorBombFinish(Point point, ColorAnimationsType type) =>
        Show(Effector.ColorBombFinishPath(type), point, order: OverBoard(2));

    public ConfiguredDragonBonesAnimation ShowColorBombAttack(Point point) => Show(Effector.ColorBombAttackPath, point, order: OverBoard(1));

    public ConfiguredDragonBonesAnimation ShowColorBoosterHit(Point point, int color) => Show(Effector.ColorBoosterHitPath(color), point);

    public ConfiguredDragonBonesAnimation ShowBombBooster(Point point) =>
        Show(Effector.BombBoosterPath, point, OverBoard(1));

    public ConfiguredDragonBonesAnimation ShowSpinShooterShot(Point point, int color, Directions direction) =>
        Turn(End(Show(Effector.SpinShooterShotPath(color), point, OverBoard(1))), ETweener.GetRotationByDirection(direction));

    public ConfiguredDragonBonesAnimation ShowStaticSpinShooterShot(Point point, Directions direction) => Colour(
        Gold, Turn(End(Show(Effector.StaticSpinShooterShotPath, point, order: OverBoard(1))), ETweener.GetRotationByDirection(direction)));

    public ConfiguredDragonBonesAnimation ShowAreaAreaCreation(Point point, int color) =>
        Show(Effector.AreaAreaCreationPath(color), point, OverBoard(1));

    /// <summary>At the board's edge one of the lines that it announces isn't there.</summary>
    public ConfiguredDragonBonesAnimation ShowDirectedAreaCreation(Point point, int color, Point direction)
    {
        var animation = Show(Effector.DirectedAreaCreationPath(color, direction.X != 0), point, OverBoard(1));
        animation.Mask = Loc.View.OuterRim;
        return animation;
    }

    public ConfiguredDragonBonesAnimation ShowFlyPlusFlyMatchAnimation(Point point, int color) =>
        Show(Effector.FlyPlusFlyMatchAnimation(color), point);

    public ConfiguredDragonBonesAnimation ShowFlyPlusAreaMatchAnimation(Point point, int color) =>
        Show(Effector.FlyPlusAreaMatchAnimation(color), point);

    public ConfiguredDragonBonesAnimation ShowFlyPlusLineMatchAnimation(Point point, int color) =>
        Show(Effector.FlyPlusLineMatchAnimation(color), point);

    /// <summary>The hit of a blocker that had so many hit points left.</summary>
    public ConfiguredDragonBonesAnimation ShowBlockerExplosion(ElementType type, Point point, int hp) => Show(Effector.HitPath(type, hp), point);

    public ConfiguredDragonBonesAnimation ShowSimpleJellyExplosion(Point point, int hp) =>
        Show(Effector.SimpleJellyExplosionPath(hp), point);

    public ConfiguredDragonBonesAnimation ShowBlockerLockExplosion(Point point, int hp) =>
        Show(Effector.BlockerLockExplosionPath(hp), point);

    /// <summary>The chain rattles: it can't be moved.</summary>
    public ConfiguredDragonBonesAnimation ShowBlockerLockClick(Point point, int hp) =>
        Show(Effector.BlockerLockClickPath(hp), point);

    public ConfiguredDragonBonesAnimation ShowWakeUpBlockerHitAnimation(Point point, int hp) =>
        Show(Effector.WakeUpBlockerHitPath(hp), point, Beside(point, -1));

    public ConfiguredDragonBonesAnimation ShowSideVulnerableHitAnimation(Point point, int hp) =>
        Show(Effector.SideVulnerableHitPath(hp), point, Beside(point, -1));

    public ConfiguredDragonBonesAnimation ShowSideVulnerableDestroyAnimation(Point point) =>
        Show(Effector.SideVulnerableDestroyAniamtionPath, point);

    public ConfiguredDragonBonesAnimation ShowElementsBasketBlockerExplosion(Point point) =>
        Show(Effector.ElementsBasketBlockerExplosionPath, point, OverBoard(1));

    public ConfiguredDragonBonesAnimation ShowTriggerActivation(Point point) =>
        Show(Effector.LighterActivationPath, point, Beside(point, -1));

    /// <summary>Burns as long as the level lasts.</summary>
    public ConfiguredDragonBonesAnimation ShowTriggerIdle(Point point) => Show(Effector.LighterIdlePath, point, order: Beside(point, -1), loop: true);

    /// <summary>A treasure goes into the basket, whichever way that opens.</summary>
    public ConfiguredDragonBonesAnimation ShowDropDownCollect(Element basket) =>
        Turn(Show(Effector.DropDownCollectPath, basket.Point), 180 + basket.Renderer.Picture.Rotation);

    /// <summary>Without an order of its own the effect lies just over the pieces of the point's layer.</summary>
    ConfiguredDragonBonesAnimation Show(string path, Point point, int? order = null, bool loop = false)
    {
        var animation = Loc.View.ElementsPool.GetObject<ConfiguredDragonBonesAnimation>(path)!;
        animation.SortingOrder = order ?? Beside(point, 1);
        animation.ShowAnimation(point, loop);
        return animation;
    }

    static ConfiguredDragonBonesAnimation Colour(int color, ConfiguredDragonBonesAnimation animation)
    {
        animation.Color = color;
        return animation;
    }

    /// <summary>
    /// Beams and shots leave the window. In a wide one they would end in mid-air, or in somebody's hair, so they stop at the board's line there.
    /// </summary>
    ConfiguredDragonBonesAnimation End(ConfiguredDragonBonesAnimation animation)
    {
        var window = animation.Object.Host.Screen.Window;
        animation.Mask = window.X > window.Y ? Loc.View.Rim : null;
        return animation;
    }

    static ConfiguredDragonBonesAnimation Turn(ConfiguredDragonBonesAnimation animation, float degrees)
    {
        animation.Object.Rotation = degrees;
        return animation;
    }
}
