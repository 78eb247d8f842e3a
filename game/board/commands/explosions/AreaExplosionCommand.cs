namespace Loc.Commands.Explosions;

/// <summary>
/// A square blast. A bomb with more than one blast stays on the board, glowing, and goes off again when the board has settled; in the bonus
/// phase there is no time for that.
/// </summary>
public sealed class AreaExplosionCommand : ExplosionCommand
{
    readonly int radius, numberOfExplosions;
    readonly Element? bombElement;
    readonly int? placement;
    int color;
    Point point;

    public AreaExplosionCommand(Element bombElement, int radius, int numberOfExplosions) =>
        (this.bombElement, this.radius, this.numberOfExplosions) = (bombElement, radius, numberOfExplosions);

    public AreaExplosionCommand(Point point, int color, int radius, int numberOfExplosions)
    {
        this.point = point;
        this.color = color;
        this.radius = radius;
        this.numberOfExplosions = numberOfExplosions;
    }

    /// <summary>A later blast of a bomb, which must still be the same piece by then.</summary>
    AreaExplosionCommand(AreaExplosionCommand earlier) : this(earlier.bombElement!, earlier.radius, earlier.numberOfExplosions - 1) =>
        placement = earlier.bombElement!.Placement;

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.EndOfStep;
        if (numberOfExplosions <= 0 || IsBombGone) yield break;

        Loc.View.GridShaker.Shake();
        if (bombElement != null) TakeBomb(bombElement);
        Media.PlayBombExplosion(BombExplosionSound.Area, Loc.Grid.PanOf(point));
        if (radius < 2 || numberOfExplosions < 2) Loc.Model.Score.AreaExplosion(point);
        yield return Wait.For(ExplosionExtentions.AreaExplosion(Loc, point, radius, color));
    }

    /// <summary>The object of a bomb that left the board meanwhile may serve another piece by now.</summary>
    bool IsBombGone => bombElement != null && (bombElement.Armor!.IsDestroyed || placement is { } own && bombElement.Placement != own);

    void TakeBomb(Element bomb)
    {
        (point, color) = (bomb.Point, bomb.Colorizer!.Color);
        if (numberOfExplosions == 1 || Loc.IsWon)
        {
            bomb.Armor!.IsLocked = false;
            bomb.Armor.Hit(ElementType.AreaBomb, HitType.UndetectableKill);
            return;
        }
        Loc.Model.PostponedExplosions.Add(new AreaExplosionCommand(this));
        bomb.Animator?.ShowActiveAnimation(radius);
    }
}
