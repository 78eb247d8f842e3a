namespace Loc.Commands.Explosions;

/// <summary>A spin shooter fires a ray in the direction that it faces now.</summary>
public sealed class SpinShooterShotCommand : ExplosionCommand
{
    readonly Directioner directioner;

    public SpinShooterShotCommand(Directioner directioner)
    {
        this.directioner = directioner;
        pauseOnFinish = false;
    }

    protected override IEnumerator<Wait> Explode()
    {
        var shooter = directioner.Element;
        var (point, type, direction) = (shooter.Point, shooter.Type, directioner.Direction);
        Effects.ShowSpinShooterShot(point, shooter.Colorizer!.Color, direction);
        yield return Wait.EndOfStep;
        yield return Wait.For(ExplosionExtentions.OneDirectedExplosion(Loc, point, DirectionsConfig.GetDirection(direction), type));
    }
}
