namespace Loc.Controllers;

/// <summary>Counts moves and turns. The bombs of the bonus phase cost no moves.</summary>
public sealed class FlowController : LocController
{
    public override void OnCycleStart(bool success)
    {
        if (!success || Loc.State != LocState.Play) return;
        Loc.Model.Progress.Turns.Value--;
        Loc.Model.Progress.TurnsSpent.Value++;
    }

    public override void OnCycleEnd() => Loc.Model.Progress.Cycles.Value++;
}
