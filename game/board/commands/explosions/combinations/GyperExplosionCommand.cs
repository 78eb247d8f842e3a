namespace Loc.Commands.Explosions;

/// <summary>
/// Two bombs that were swapped onto each other. One such command serves all swaps of its pair, so it is armed anew before each.
/// </summary>
public abstract class GyperExplosionCommand : ExplosionCommand
{
    const float matchTweenDuratiopn = LocConfig.StepTime * .5f;

    /// <summary>Seconds for which the largest combinations hold still before they burst.</summary>
    protected const float Breath = .06f;

    protected int matchColor;
    protected Point matchPoint;
    protected Element movedElement = null!, waitingElement = null!;

    protected sealed override bool MakesPiecesFall => true;

    /// <summary>The bomb that is seen before the other, until both go off.</summary>
    protected virtual Element Foremost => movedElement;

    /// <summary>Arms the command: the first bomb was moved onto the second.</summary>
    public virtual void Initialize(Element element1, Element element2)
    {
        matchColor = element1.Colorizer?.Color ?? -1;
        matchPoint = element2.Point;
        movedElement = element1;
        waitingElement = element2;
    }

    /// <summary>The way every combination begins: it counts for the goals, sounds, and the moved bomb slides onto the other.</summary>
    protected IEnumerator<Wait> Meet(string clip)
    {
        Loc.Model.Progress.TotalExecutedGyperReactions.Increment(this);
        Media.Sfx.PlaySound(clip, pan: Loc.Grid.PanOf(matchPoint));
        movedElement.Tweener.MoveTo(matchTweenDuratiopn, matchPoint, Ease.Linear);
        Foremost.Renderer.SortingOrder = SortingHelper.GetSortingOrder(Layer.Match, 2);
        // Whoever arrives settles among the other pieces, so the other one has to lie below those.
        (Foremost == movedElement ? waitingElement : movedElement).Renderer.SortingOrder = SortingHelper.GetSortingOrder(Layer.Match, -1);
        yield return Wait.Seconds(matchTweenDuratiopn);
    }

    protected static void Remove(Element bomb, ElementType origin) => bomb.Armor!.Hit(origin, HitType.UndetectableKill);

    protected void AddScore(GyperExplosionType type) => Loc.Model.Score.GyperExplosion(type, matchPoint);
}
