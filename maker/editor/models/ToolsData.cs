namespace Redactor;

public sealed class ToolsData
{
    /// <summary>Raised with the new tool if it places an element, else with null.</summary>
    public event Action<ElementTool?>? SelectEvent;

    public BaseTool SelectTool { get; private set; } = new ElementTool(ElementType.Simple);

    public void Select(BaseTool tool)
    {
        if (tool == SelectTool) return;
        SelectTool = tool;
        SelectEvent.SafeInvoke(tool as ElementTool);
    }
}
