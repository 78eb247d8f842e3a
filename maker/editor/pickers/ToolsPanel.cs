namespace Redactor;

/// <summary>The tools that change cells instead of placing elements.</summary>
public sealed class ToolsPanel : Component
{
    static ToolsData Tools => App.Redactor.Models.Tools;

    public void Initialize()
    {
        BaseTool[] tools =
        [
            new CleanCellTool(), new CellTypeTool(ElementType.Impassable,
                CellType.Impassable), new CellTypeTool(ElementType.Passable, CellType.Passable),
            new CellTypeTool(ElementType.Faucet, CellType.Faucet), new DropDownClocumnBasketTool(), new RandomElementTool([]),
            .. Enum.GetValues<GravityDirection>().Select(static direction => new GravitationElementTool(direction)),
        ];
        var buttons = Object.GetOrAdd<ItemsGenerator>().Generate<ToolButton>(tools.Length);
        for (var i = 0; i < tools.Length; i++) buttons[i].Initialize(tools[i], Select);
    }

    static void Select(BaseTool tool)
    {
        switch (tool)
        {
            case RandomElementTool:
                var dialog = UIManager.OpenDialog<RandomRedactorDialog>();
                dialog.Initialize((Tools.SelectTool as RandomElementTool)?.Probabilities ?? []);
                dialog.OnSelectEvent += static weights => Tools.Select(new RandomElementTool(weights));
                break;
            case GravitationElementTool:
                // Otherwise nobody would see what the tool does.
                App.Redactor.Models.Layers.SetVisible(Layer.Gravity, true);
                Tools.Select(tool);
                break;
            default:
                Tools.Select(tool);
                break;
        }
    }
}
