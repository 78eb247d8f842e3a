namespace Loc.Commands.Explosions;

/// <summary>A full basket leaves the board: it hops, tips over and drops out of sight. It hits nothing.</summary>
public sealed class ElementsBasketExplosionCommand(Element element) : ExplosionCommand
{
    const float HopTime = .08f, DropTime = 1.2f, Hop = 100, Drop = 1500, Lean = -15;

    bool animationFinished;

    protected override IEnumerator<Wait> Explode()
    {
        animationFinished = false;
        var centralPoint = element.Point;
        element.Armor!.Hit(ElementType.Null, HitType.ForceKill);
        var picture = DragonBonesAnimator.Instance.ShowElementsBasketBlockerExplosion(centralPoint);
        ClearBlock(centralPoint);
        if (picture == null) animationFinished = true;
        else FlyAway(picture);

        do yield return Wait.EndOfStep;
        while (!animationFinished);
        Fall();
    }

    /// <summary>Frees the cells that the basket covered besides its own.</summary>
    void ClearBlock(Point corner)
    {
        if (element.Sizer is not { } sizer) return;
        for (var x = corner.X; x < corner.X + sizer.Size.X; x++)
            for (var y = corner.Y; y > corner.Y - sizer.Size.Y; y--)
            {
                var point = new Point(x, y, corner.Layer);
                if (point == corner) continue;
                if (Loc.Grid[point] is { } part && Loc.View.DecorGrid.Contains(part)) Loc.View.DecorGrid.Remove(part);
                Loc.Grid[point] = null;
            }
        element.Coordinator?.OnRemove();
    }

    void FlyAway(ConfiguredDragonBonesAnimation picture)
    {
        picture.HideOnComplete = false;
        var thing = picture.Object;
        thing.WorldPosition += new Vector2(.5f, -.5f) * LocConfig.CellSize;
        var start = thing.Position;
        new Sequence(thing)
            .Append(thing.MoveTo(start + new Vector2(0, Hop), HopTime).Eased(Ease.InSine))
            .Join(thing.TurnTo(Lean, HopTime).Eased(Ease.InSine))
            .Append(thing.MoveTo(start - new Vector2(0, Drop), DropTime).Eased(Ease.InSine))
            .Then(() => ResetRenderState(thing));
    }

    void ResetRenderState(SceneObject thing)
    {
        animationFinished = true;
        thing.IsOn = false;
        Loc.View.ElementsPool.ReturnToContainer(thing);
    }
}
