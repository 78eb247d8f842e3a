using Loc.Commands.Finalizers;

namespace Loc.Commands;

/// <summary>Closes a move whose cascade is over: blockers spread and grow, then every controller hears of the cycle's end.</summary>
public sealed class FinalizeCommand : ChainCommand
{
    public FinalizeCommand()
    {
        Add(new SpreadingCommand());
        Add(new GainingCommand());
    }

    public override IEnumerator<Wait> Execute()
    {
        yield return Wait.For(base.Execute());
        Loc.EventBus.EndCycle();
        Loc.Model.Progress.Cycle.TotalShootedElements.Clear();
    }
}
