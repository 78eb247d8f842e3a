namespace Loc.Commands;

/// <summary>Starts its commands a moment apart, and ends when those of them that report their end have done so.</summary>
public sealed class SimultaneousMultiCommand(List<ICommand> commands, float pause, float startPause) : LocContext, IAsyncCommand
{
    public bool IsCompleted { get; private set; }

    public IEnumerator<Wait> Execute()
    {
        if (commands.Count == 0) yield break;
        yield return Wait.Seconds(startPause);
        yield return Wait.For(StaticAnimator.PlaySimultaniously(commands.ConvertAll(command => command.Execute()), pause));
        while (!commands.TrueForAll(command => command is not IAsyncCommand { IsCompleted: false })) yield return Wait.EndOfStep;
        IsCompleted = true;
    }
}
