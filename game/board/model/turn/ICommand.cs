namespace Loc.Commands.Abstract;

/// <summary>A piece of board work that is spread over steps.</summary>
public interface ICommand
{
    IEnumerator<Wait> Execute();
}
