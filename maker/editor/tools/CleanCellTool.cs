namespace Redactor;

/// <summary>Empties a cell, except for what is on hidden layers.</summary>
public sealed class CleanCellTool() : BaseTool(ElementType.Clean)
{
    protected override void OnApply() => Cell.Clear(App.Redactor.Models.Layers.GetVisibleList());
}
