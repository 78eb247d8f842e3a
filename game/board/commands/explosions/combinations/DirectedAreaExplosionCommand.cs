namespace Loc.Commands.Explosions;

/// <summary>A line bomb and an area bomb clear three lines side by side.</summary>
public sealed class DirectedAreaExplosionCommand : GyperExplosionCommand
{
    const int RowsEffectCount = 3;

    Element directedElement = null!, areaElement = null!;
    int startX, finishX, startY, finishY;
    ElementType directedType;
    Point direction;

    public override void Initialize(Element element1, Element element2)
    {
        base.Initialize(element1, element2);
        (directedElement, areaElement) = element1.Type == ElementType.AreaBomb ? (element2, element1) : (element1, element2);
        directedType = directedElement.Type;
        direction = directedType == ElementType.RowBomb ? new(1, 0) : new(0, 1);

        var (sideX, sideY) = (direction.Y * RowsEffectCount / 2, direction.X * RowsEffectCount / 2);
        (startX, finishX) = (Math.Max(matchPoint.X - sideX, 0), Math.Min(matchPoint.X + sideX, Loc.Grid.SizeX - 1));
        (startY, finishY) = (Math.Max(matchPoint.Y - sideY, 0), Math.Min(matchPoint.Y + sideY, Loc.Grid.SizeY - 1));
    }

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.For(Meet(App.Media.Config.GyperReactionsSounds.BombBombGyperReaction));
        Remove(areaElement, ElementType.Empty);
        var isCreated = false;
        DragonBonesAnimator.Instance.ShowDirectedAreaCreation(matchPoint, matchColor, direction, () => isCreated = true).Swing(movedElement, waitingElement);
        AddScore(GyperExplosionType.AREA_DIRECTION);
        while (!isCreated) yield return Wait.EndOfStep;

        Loc.View.GridShaker.Shake();
        directedElement.Armor!.Hit(ElementType.AreaBomb, HitType.UndetectableKill, matchPoint);
        App.Media.PlayBombExplosion(BombExplosionSound.Line);
        var pending = 0;
        var id = ExplosionExtentions.NewId();
        for (var x = startX; x <= finishX; x++)
            for (var y = startY; y <= finishY; y++)
            {
                pending++;
                var start = new Point(x, y);
                DragonBonesAnimator.Instance.ShowLineExplosionAnimation(start, matchColor, direction);
                StaticAnimator.Instance.Run(ExplosionExtentions.DirectedExplosion(Loc, start, direction, directedType, id, () => pending--));
            }
        while (pending > 0) yield return Wait.EndOfStep;
    }
}
