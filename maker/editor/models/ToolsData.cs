namespace Redactor;

public sealed class ToolsData
{
    Action<ElementTool?>? selected;

    /// <summary>Raised with the new tool if it places an element, else with null.</summary>
    public event Action<ElementTool?>? SelectEvent { add => selected = selected.With(value); remove => selected -= value; }

    public BaseTool SelectTool { get; private set; } = new ElementTool(ElementType.Simple);

    public void Select(BaseTool tool)
    {
        if (tool == SelectTool) return;
        SelectTool = tool;
        selected.SafeInvoke(tool as ElementTool);
    }
}
