namespace Loc.Commands.Explosions;

/// <summary>A static spin shooter fires a ray in the direction that it faces now.</summary>
public sealed class OneDirectedShotCommand(Directioner directioner) : ExplosionCommand
{
    protected override IEnumerator<Wait> Explode()
    {
        var shooter = directioner.Element;
        Effects.ShowStaticSpinShooterShot(shooter.Point, directioner.Direction);
        return ExplosionExtentions.OneDirectedExplosion(Loc, shooter.Point, DirectionsConfig.GetDirection(directioner.Direction), shooter.Type);
    }
}
