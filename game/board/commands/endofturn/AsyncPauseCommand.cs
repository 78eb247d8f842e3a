namespace Loc.Commands;

/// <summary>Holds back the queue until its owner marks it completed, as a rule at the end of an animation.</summary>
public sealed class AsyncPauseCommand : LocContext, IAsyncCommand
{
    public bool IsCompleted { get; set; }

    public IEnumerator<Wait> Execute()
    {
        yield break;
    }
}
