namespace Loc.View.Animations;

/// <summary>Covers one cell of a line.</summary>
public sealed class DirectionExplosionBullet : BaseExplosionBullet
{
    public void Explode(Point point) => Cover(point, 0);
}
