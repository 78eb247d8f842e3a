namespace Loc.Commands.Explosions;

/// <summary>A fly bomb leaves its cell and sends a part to where it is needed. The queue goes on as soon as the part has taken off.</summary>
public sealed class FlyExplosionCommand(Element element) : ExplosionCommand
{
    protected override IEnumerator<Wait> Explode()
    {
        var (point, color) = (element.Point, element.Colorizer?.Color ?? 0);
        element.Armor!.Hit(ElementType.FlyBomb, HitType.ForceKill);
        var part = new FlyPartExplosionCommand(point, color) { WarmupNeeded = true };
        Loc.Queue.ExecuteSimultaniously(part, StepQueuePriority.Automove);
        while (!part.IsWarmupFinished) yield return Wait.EndOfStep;
        pauseOnFinish = false;
    }
}
