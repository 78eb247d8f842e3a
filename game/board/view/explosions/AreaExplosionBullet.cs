namespace Loc.View.Animations;

/// <summary>Covers a square around a cell.</summary>
public sealed class AreaExplosionBullet : BaseExplosionBullet
{
    public void Explode(Point point, int radius) => Cover(point, radius);
}
