namespace Loc.Commands.Explosions;

/// <summary>The super bomb wins the level at once.</summary>
public sealed class SuperExplossionCommand : ExplosionCommand
{
    protected override IEnumerator<Wait> Explode()
    {
        Loc.Win();
        yield break;
    }
}
