namespace Loc.Commands.Abstract;

/// <summary>Runs its commands one after another. Add them before it runs.</summary>
public class ChainCommand : LocContext, ICommand
{
    readonly List<ICommand> commands = [];

    protected IReadOnlyList<ICommand> Commands => commands;

    public void Add(ICommand command) => commands.Add(command);

    public virtual IEnumerator<Wait> Execute()
    {
        foreach (var command in commands) yield return Wait.For(command.Execute());
    }
}
