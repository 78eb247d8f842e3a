namespace Loc.Commands.Explosions;

/// <summary>
/// The super bomb wins the level at once, with all points of the blasts that go off together with it. It shines while the board goes, so that the
/// player sees what has won.
/// </summary>
public sealed class SuperExplossionCommand(Element bomb) : ExplosionCommand
{
    protected override IEnumerator<Wait> Explode()
    {
        Effects.ShowTreasure(bomb.Point, new(1, 1));
        Media.PlayBombExplosion(BombExplosionSound.Color, Loc.Grid.PanOf(bomb.Point));
        yield return Wait.EndOfStep;
        yield return Wait.Until(() => !Loc.Queue.HasBeside(StepQueuePriority.Automatch, static other => other is not SuperExplossionCommand));
        Loc.Win();
    }
}
