namespace Loc.Commands;

/// <summary>Calls something when its turn has come.</summary>
public sealed class CustomCommand(Action? customAction) : ICommand
{
    public IEnumerator<Wait> Execute()
    {
        customAction?.Invoke();
        yield break;
    }
}
