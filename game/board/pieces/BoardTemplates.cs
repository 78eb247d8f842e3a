namespace Loc.View.Elements;

/// <summary>What the pools of a level are made from. A host learns it with its first level.</summary>
public sealed class BoardTemplates
{
    public BoardTemplates()
    {
        var (templates, paths) = (Host.Current.Templates, new PathsConfig());
        foreach (var kind in PieceTable.All) templates.Add(paths.ElementPaths[kind.Type], kind.Build);
        templates.Add(paths.BulletPaths[BulletType.Area], static thing => thing.Add<AreaExplosionBullet>());
        templates.Add(paths.BulletPaths[BulletType.Direction], static thing => thing.Add<DirectionExplosionBullet>());
        templates.Add(Effector.HintCellPatch, static thing => thing.Add<HintCellView>());
        templates.AddSource(EffectTemplates.Find);
    }
}
