namespace Loc.Commands;

/// <summary>Lets every form react to its new neighbours; no piece reacts with two of them.</summary>
public sealed class ProcessFormsCommand : LocContext, ICommand
{
    public IEnumerator<Wait> Execute()
    {
        var processed = new List<Element>();
        foreach (var form in Loc.Grid.FindElements(ElementType.Form))
            if (form.Object.Get<FormGravityListener>()?.OnGravityFinish(processed) is { } element) processed.Add(element);
        yield break;
    }
}
