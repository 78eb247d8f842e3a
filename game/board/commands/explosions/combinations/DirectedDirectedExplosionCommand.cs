namespace Loc.Commands.Explosions;

/// <summary>Two line bombs, whichever way they lie, clear a row and a column.</summary>
public sealed class DirectedDirectedExplosionCommand : GyperExplosionCommand
{
    static readonly Point[] rays = [new(1, 0), new(0, 1), new(0, -1), new(-1, 0)];

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.For(Meet(Media.Config.GyperReactionsSounds.BombBombGyperReaction));
        var type = movedElement.Type;
        Remove(movedElement, waitingElement.Type);
        Remove(waitingElement, type);
        Effects.ShowLineExplosionAnimation(matchPoint, matchColor, new(0, 1));
        Effects.ShowLineExplosionAnimation(matchPoint, matchColor, new(1, 0));
        AddScore(GyperExplosionType.DIRECTION_DIRECTION);
        Loc.View.GridShaker.Shake();
        Media.PlayBombExplosion(BombExplosionSound.Line, Loc.Grid.PanOf(matchPoint));

        var hittedElements = new HashSet<Element>();
        yield return Wait.For(ExplosionExtentions.Together(
            Loc, rays.Select(ray => ExplosionExtentions.OneDirectedExplosion(Loc, matchPoint, ray, type, hittedElements))));
        pauseOnFinish = false;
    }
}
