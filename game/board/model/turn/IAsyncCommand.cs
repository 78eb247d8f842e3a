namespace Loc.Commands.Abstract;

/// <summary>Board work that runs beside the queue and holds back its own priority and the later ones until it reports its end.</summary>
public interface IAsyncCommand : ICommand
{
    bool IsCompleted { get; }
}
