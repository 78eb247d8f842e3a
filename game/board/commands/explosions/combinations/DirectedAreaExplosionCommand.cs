namespace Loc.Commands.Explosions;

/// <summary>A line bomb and an area bomb clear three lines side by side.</summary>
public sealed class DirectedAreaExplosionCommand : GyperExplosionCommand
{
    const int LinesBeside = 1;

    DirectedBomb directedElement = null!;
    Element areaElement = null!;

    public override void Initialize(Element element1, Element element2)
    {
        base.Initialize(element1, element2);
        (directedElement, areaElement) = element1 is DirectedBomb directed ? (directed, element2) : ((DirectedBomb)element2, element1);
    }

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.For(Meet(Media.Config.GyperReactionsSounds.BombBombGyperReaction));
        Remove(areaElement, ElementType.Empty);
        var direction = directedElement.Direction;
        AddScore(GyperExplosionType.AREA_DIRECTION);
        yield return Effects.ShowDirectedAreaCreation(matchPoint, matchColor, direction).Swing(movedElement, waitingElement).Ended;
        yield return Wait.Seconds(Breath);
        Loc.View.GridShaker.Shake();
        directedElement.Armor!.Hit(ElementType.AreaBomb, HitType.UndetectableKill, matchPoint);
        Media.PlayBombExplosion(BombExplosionSound.Line, Loc.Grid.PanOf(matchPoint));
        yield return Wait.For(ExplosionExtentions.Together(Loc, ClearLines(direction)));
    }

    /// <summary>A piece on which two lines meet is hit once.</summary>
    IEnumerable<IEnumerator<Wait>> ClearLines(Point direction)
    {
        var hittedElements = new HashSet<Element>();
        for (var i = -LinesBeside; i <= LinesBeside; i++)
        {
            var start = matchPoint + direction.ToOrtho() * i;
            if (!Loc.Grid.Exist(start)) continue;
            Effects.ShowLineExplosionAnimation(start, matchColor, direction);
            yield return ExplosionExtentions.DirectedExplosion(Loc, start, direction, directedElement.Type, hittedElements);
        }
    }
}
