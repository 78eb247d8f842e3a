namespace Loc.View.Elements;

/// <summary>What the pools of a level are made from. A host learns it with its first level.</summary>
public sealed class BoardTemplates
{
    readonly Templates templates = Host.Current.Templates;
    readonly PathsConfig paths = new();

    public BoardTemplates()
    {
        Add<Simple>(ElementType.Simple);
        Add<AreaBomb>(ElementType.AreaBomb);
        Add<ColorBomb>(ElementType.ColorBomb);
        Add<RowBomb>(ElementType.RowBomb);
        Add<ColumnBomb>(ElementType.ColumnBomb);
        Add<FlyBomb>(ElementType.FlyBomb);
        Add<SuperBomb>(ElementType.SuperBomb);
        Add<SpinShooterElement>(ElementType.SpinShooter);
        Add<StaticSpinShooterElement>(ElementType.StaticSpinShooter);
        Add<ElementsBasketBlocker>(ElementType.ElementsBasketBlocker);
        Add<SimpleBlocker>(ElementType.SimpleBlocker);
        Add<BlockerLock>(ElementType.BlockerLock);
        Add<SpreadingBlocker>(ElementType.SpreadingBlocker);
        Add<AlternativeSpreadingBlocker>(ElementType.AlternativeSpreadingBlocker);
        Add<GainerBlocker>(ElementType.GainerBlocker);
        Add<MovebleBlocker>(ElementType.MovableBlocker);
        Add<WakeUpBlocker>(ElementType.WakeUpBlocker);
        Add<SideVulnerable>(ElementType.SideVulnerable);
        Add<Jelly>(ElementType.Jelly);
        Add<BackCollectable>(ElementType.BackCollectable);
        Add<BaseSubordinate>(ElementType.BaseSubordinate);
        Add<Pipe>(ElementType.Pipe);
        Add<Faucet>(ElementType.Faucet);
        Add<Empty>(ElementType.Empty);
        Add<Gravitation>(ElementType.Gravitation);
        Add<LighterElement>(ElementType.Lighter);
        Add<Form>(ElementType.Form);
        Add<DropDownElement>(ElementType.DropDown);
        Add<DropDownFloatedElement>(ElementType.DropDownFloated);
        Add<DropDownBasket>(ElementType.DropDownFieldBasket);
        Add<DropDownColumnBasket>(ElementType.DropDownColumnBasket);
        Add<DropDownThroughtBasket>(ElementType.DropDownThroughBasket);
        templates.Add(paths.BulletPaths[BulletType.Area], static thing => thing.Add<AreaExplosionBullet>());
        templates.Add(paths.BulletPaths[BulletType.Direction], static thing => thing.Add<DirectionExplosionBullet>());
        templates.Add(Effector.HintCellPatch, static thing => thing.Add<HintCellView>());
        templates.AddSource(EffectTemplates.Find);
    }

    void Add<T>(ElementType type) where T : Element, new() => templates.Add(paths.ElementPaths[type], static thing => thing.Add<T>());
}
