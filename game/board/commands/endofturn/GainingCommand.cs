namespace Loc.Commands.Finalizers;

/// <summary>Lets one gaining blocker grow, unless one was hit in this move.</summary>
public sealed class GainingCommand : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        if (Loc.Model.Progress.Cycle.TotalShootedElements.Total(ElementType.GainerBlocker) > 0) yield break;
        if (RandomUtils.GetRandomElement(Loc.Grid.FindElements(ElementType.GainerBlocker)) is not { } blocker) yield break;
        blocker.Gainer?.Gain();
        yield return Wait.Seconds(LocConfig.StepTime);
    }
}
