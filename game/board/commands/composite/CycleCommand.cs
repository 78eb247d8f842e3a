namespace Loc.Commands;

/// <summary>The pause of an empty cycle: one second.</summary>
[Spare]
public sealed class CycleCommand : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        yield return Wait.Seconds(1);
    }
}
