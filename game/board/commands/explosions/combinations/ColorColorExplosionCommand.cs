namespace Loc.Commands.Explosions;

/// <summary>Two colour bombs strike every piece of the board.</summary>
public sealed class ColorColorExplosionCommand : GyperExplosionCommand
{
    const int FlashesAtOnce = 4;

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.For(Meet(Media.Config.GyperReactionsSounds.BombBombGyperReaction));
        yield return Wait.Seconds(Breath);
        Remove(movedElement, ElementType.ColorBomb);
        Remove(waitingElement, ElementType.ColorBomb);
        Loc.Grid.Hit(matchPoint, ElementType.ColorBomb, HitType.Dirrect);
        var flashes = new ColorFlashes(matchPoint, ColorAnimationsType.ColorGyper);
        AddScore(GyperExplosionType.COLOR_COLOR);
        yield return Wait.For(flashes.Play(() => HitTargets(flashes)));
    }

    IEnumerator<Wait> HitTargets(ColorFlashes flashes)
    {
        var cells = new List<Point>();
        foreach (var point in Loc.Grid.GetEnumerable(Layer.Match)) cells.Add(point);
        RandomUtils.RandomizeList(cells);
        var count = 0;
        foreach (var cell in cells)
        {
            if (Loc.Grid[cell] == null) continue;
            flashes.Send(cell, () => Loc.Grid.Hit(cell, ElementType.ColorBomb, HitType.Dirrect, matchPoint));
            if (++count % FlashesAtOnce == 0) yield return Wait.Seconds(ColorExplosionCommand.HIT_DELAY_IN_SECONDS);
        }
    }
}
