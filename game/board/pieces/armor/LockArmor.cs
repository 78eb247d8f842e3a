namespace Loc.View.Elements.Controllers.Armor;

/// <summary>A chain over a piece: the piece under it can neither fall nor be hit until the chain is broken.</summary>
public sealed class LockArmor : BaseArmor
{
    /// <summary>What is seen under the chain.</summary>
    Element? belowElement;

    protected override void OnUpdate()
    {
        if (!Added) return;
        var point = Element.Point;
        belowElement = Loc.Grid[point.X, point.Y, Layer.Match] is { } piece && piece.Tweener.IntermidiatePosition == point ? piece : null;
        if (belowElement?.Armor is not { } armor) return;
        belowElement.Graviton = null;
        armor.IsLocked = true;
        if (!armor.BlockHit && Loc.Grid[point.X, point.Y, Layer.Back]?.Armor is { } back) back.IsLocked = true;
    }

    protected override bool Dirrect(ElementType origin, Point? startPoint)
    {
        if (IsSpent) return false;
        Effects.ShowBlockerLockExplosion(Element.Point, Hp);
        PlaySound();
        if (--Hp != 0) return false;
        var held = belowElement;
        belowElement = null;
        UnlockElementGraviton(held);
        Loc.DelayedActionInvoker.AddDelayedAction(() => held?.Armor?.Unlock(), LocConfig.StepTime);
        DestroySelf(origin);
        return true;
    }

    protected override bool Wave(ElementType origin, Point? startPoint) => false;

    /// <summary>A chain that is taken off by force must not leave its piece frozen.</summary>
    public override void OnRemove()
    {
        base.OnRemove();
        belowElement?.Armor?.Unlock();
        UnlockElementGraviton(belowElement);
        belowElement = null;
    }

    void UnlockElementGraviton(Element? element)
    {
        if (element == null) return;
        element.Graviton = element.Object.Get<Graviton>();
        Loc.Queue.AddIfNotContains(new GravityCommand(), StepQueuePriority.Automatch);
    }
}
