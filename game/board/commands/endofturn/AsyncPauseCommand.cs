namespace Loc.Commands;

/// <summary>Holds back the queue until an effect has ended, and then does what it stood for.</summary>
public sealed class AsyncPauseCommand(DragonBonesAnimation effect, Action then) : AsyncCommand
{
    protected override IEnumerator<Wait> Work()
    {
        yield return effect.Ended;
        then();
    }
}
