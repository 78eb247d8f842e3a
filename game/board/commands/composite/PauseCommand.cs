namespace Loc.Commands;

/// <summary>Lets some seconds of game time pass.</summary>
public sealed class PauseCommand(float pause) : ICommand
{
    public IEnumerator<Wait> Execute()
    {
        yield return Wait.Seconds(pause);
    }
}
