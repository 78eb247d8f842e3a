namespace Loc.Commands;

/// <summary>Tests once whether the level is won or lost.</summary>
public sealed class CheckCompletion : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        Loc.Model.Completion.CheckCompletion();
        yield break;
    }
}
