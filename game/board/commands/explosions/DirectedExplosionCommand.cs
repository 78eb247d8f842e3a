namespace Loc.Commands.Explosions;

/// <summary>A blast along the whole row or column of a cell.</summary>
public sealed class DirectedExplosionCommand : ExplosionCommand
{
    readonly DirectedBomb? element;
    Point point, direction;
    int color;

    public DirectedExplosionCommand(DirectedBomb element) => this.element = element;

    public DirectedExplosionCommand(Point point, Point direction, int color) => (this.point, this.direction, this.color) = (point, direction, color);

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.EndOfStep;
        var type = element?.Type ?? ElementType.RowBomb;
        if (element != null)
        {
            (color, direction, point) = (element.Colorizer!.Color, element.Direction, element.Point);
            element.Armor!.Hit(type, HitType.ForceKill);
        }
        Loc.View.GridShaker.Shake();
        Effects.ShowLineExplosionAnimation(point, color, direction);
        Media.PlayBombExplosion(BombExplosionSound.Line, Loc.Grid.PanOf(point));
        yield return Wait.For(ExplosionExtentions.DirectedExplosion(Loc, point, direction, type, []));
    }
}
