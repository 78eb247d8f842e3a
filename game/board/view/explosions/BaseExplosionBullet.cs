namespace Loc.View.Animations;

/// <summary>
/// An unseen blast that lies over some cells for a moment and hits every piece that is seen there, also one that falls in meanwhile.
/// All bullets of one explosion together hit a piece once.
/// </summary>
public abstract class BaseExplosionBullet : LocContextBehaviour
{
    public const float CoolingTime = LocConfig.StepTime * .4f;

    ElementType elementType;
    Point? point;
    HashSet<Element> hittedElements = null!;
    Point center;
    int radius;
    double coolAt;

    /// <param name="elementType">What caused the explosion.</param>
    /// <param name="point">Where it began.</param>
    /// <param name="hittedElements">Whom it has hit so far.</param>
    public void Initialize(ElementType elementType, Point? point, HashSet<Element> hittedElements) =>
        (this.elementType, this.point, this.hittedElements) = (elementType, point, hittedElements);

    protected void Cover(Point center, int radius)
    {
        (this.center, this.radius) = (center, radius);
        coolAt = Object.Host.Clock.Time + CoolingTime;
    }

    protected override void OnUpdate()
    {
        if (Object.Host.Clock.Time >= coolAt)
        {
            Object.IsOn = false;
            return;
        }
        var (grid, moving) = (Loc.Grid, Loc.View.MovingElements);
        for (var x = center.X - radius; x <= center.X + radius; x++)
            for (var y = center.Y - radius; y <= center.Y + radius; y++)
                for (var layer = Layer.SecondBack; layer <= Layer.Blocker; layer++)
                    if (grid.Exist(x, y, layer) && grid[x, y, layer] is { } element) Touch(element);
        for (var i = moving.Count - 1; i >= 0; i--)
            if (i < moving.Count) Touch(moving[i]);
    }

    /// <summary>A piece that its armor saved is not hit again by the same explosion either.</summary>
    void Touch(Element element)
    {
        if (element.Armor is not { } armor) return;
        var distance = (element.Tweener.GetClosestPoint() - center).Abs();
        if (Math.Max(distance.X, distance.Y) <= radius && hittedElements.Add(element)) armor.Hit(elementType, HitType.Dirrect, point);
    }
}
