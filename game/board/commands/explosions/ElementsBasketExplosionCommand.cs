namespace Loc.Commands.Explosions;

/// <summary>A full basket leaves the board: it hops, tips over and drops out of sight. It hits nothing.</summary>
public sealed class ElementsBasketExplosionCommand(Element element) : ExplosionCommand
{
    const float HopTime = .08f, DropTime = 1.2f, Hop = 100, Drop = 1500, Lean = -15;

    protected override IEnumerator<Wait> Explode()
    {
        var centralPoint = element.Point;
        element.Armor!.Hit(ElementType.Null, HitType.ForceKill);
        var flight = FlyAway(Effects.ShowElementsBasketBlockerExplosion(centralPoint));
        while (!flight.IsOver) yield return Wait.EndOfStep;
        Loc.FillGaps();
    }

    static Tween FlyAway(ConfiguredDragonBonesAnimation picture)
    {
        picture.HideOnComplete = false;
        var thing = picture.Object;
        thing.WorldPosition += new Vector2(.5f, -.5f) * LocConfig.CellSize;
        var start = thing.Position;
        return new Sequence(thing)
            .Append(thing.MoveTo(start + new Vector2(0, Hop), HopTime).Eased(Ease.InSine))
            .Join(thing.TurnTo(Lean, HopTime).Eased(Ease.InSine))
            .Append(thing.MoveTo(start - new Vector2(0, Drop), DropTime).Eased(Ease.InSine))
            .Then(() => thing.IsOn = false);
    }
}
