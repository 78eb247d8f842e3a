namespace Loc.Commands.Boosters;

/// <summary>Takes every piece of the colour that was touched: music sends a particle to each.</summary>
public sealed class ColorBoosterCommand : BaseBoosterCommand
{
    const float HIT_DELAY_IN_SECONDS = .1f;

    readonly int color;
    int particlesCount;

    public ColorBoosterCommand(Point point, Action<Point, BoosterType>? onCompleteAction) : base(point, BoosterType.ColorBooster, onCompleteAction)
    {
        foreach (var element in Loc.Grid.GetAllElementsAtXY(point))
            if (element.Colorizer is { } colorizer)
            {
                color = colorizer.Color;
                return;
            }
        Log.Error("Colorizer is missing");
    }

    protected override IEnumerator<Wait> Use(IBoosterShow? show)
    {
        Loc.Flow.Restrictions.ColorBombRestrict(color);
        show?.PlayMusicPlay();
        show?.PlayUseBoosterAtPoint(Point);
        yield return Wait.For(ShowParticles(show));
        show?.FinishUseBooster();
        while (particlesCount > 0) yield return Wait.Step;
        Settle();
    }

    IEnumerator<Wait> ShowParticles(IBoosterShow? show)
    {
        var start = Loc.LocScreen?.ColorBoosterStart ?? Vector2.Zero;
        var targets = Loc.Grid.FindElementsOfColor(color).ConvertAll(static element => element.Point);
        particlesCount = targets.Count;
        foreach (var target in targets)
        {
            if (Loc.View.Effector.Primitive(ElementType.ColorBoosterParticle) is ColorBoosterParticleMover particle)
            {
                particle.MoveToPoint(start, target);
                particle.OnComplete += OnPrimitiveCompleteAimation;
                particle.SetColor(color);
            }
            else
            {
                Loc.Grid.AreaHit(target, ElementType.FlyBomb, target);
                particlesCount--;
            }
            yield return Wait.Seconds(HIT_DELAY_IN_SECONDS);
        }
        show?.PlayMusicComplete();
        yield return Wait.Seconds(LocConfig.StepTime * .8f);
    }

    void OnPrimitiveCompleteAimation(ColorBoosterParticleMover particle)
    {
        particle.OnComplete -= OnPrimitiveCompleteAimation;
        particlesCount--;
    }
}
