namespace Loc.Commands.Explosions;

/// <summary>Two area bombs become one large bomb that blasts twice.</summary>
public sealed class AreaAreaExplosionCommand : GyperExplosionCommand
{
    const int Radius = 2, Blasts = 2;

    protected override IEnumerator<Wait> Explode()
    {
        yield return Wait.For(Meet(Media.Config.GyperReactionsSounds.BombBombGyperReaction));
        var bomb = movedElement;
        Remove(waitingElement, ElementType.AreaBomb);
        Loc.Grid.Exchange(bomb.Point, matchPoint);

        AddScore(GyperExplosionType.AREA_AREA);
        yield return Effects.ShowAreaAreaCreation(matchPoint, matchColor).Swing(movedElement, waitingElement).Ended;
        yield return Wait.Seconds(Breath);

        bomb.Armor!.Hp = 0;
        Loc.Queue.ExecuteSimultaniously(new AreaExplosionCommand(bomb, Radius, Blasts), StepQueuePriority.Automatch);
    }
}
