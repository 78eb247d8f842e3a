namespace Redactor;

/// <summary>Makes the tool that the pickers describe, and applies it to cells.</summary>
public sealed class ToolsController
{
    BaseTool? lastApplyedTool;
    CellConfigData? lastModefiedCell;

    static ToolsData Tools => App.Redactor.Models.Tools;

    /// <summary>The pickers of the screen that is open.</summary>
    public ColorPickerPanel? ColorPicker { get; set; }
    public DirectionPickerPanel? DirectionPicker { get; set; }
    public SizePickerPanel? SizePicker { get; set; }
    public CountPickerPanel? CountPicker { get; set; }
    public ElementPickerPanel? ElementPicker { get; set; }
    public NameTag? NameTag { get; set; }

    public void OnChangeElementTool()
    {
        var element = ElementPicker?.Selected ?? new(ElementType.Simple);
        var tool = new ElementTool(element.ElementType) { Layer = element.Layer };
        var color = ColorPicker?.GetPickerValue(tool, 0) ?? 0;
        tool.IsRandom = color == ColorPickerPanel.Random;
        tool.Color = tool.IsRandom ? (byte)0 : color;
        tool.Direction = DirectionPicker?.GetPickerValue(tool, Directions.Up) ?? Directions.Up;
        tool.Size = SizePicker?.GetPickerValue(tool, element.Size) ?? element.Size;
        tool.Health = CountPicker?.GetPickerValue(tool, 0) ?? 0;
        Tools.Select(tool);
    }

    public void Apply(CellConfigData cellData)
    {
        Tools.SelectTool.Apply(cellData);
        (lastApplyedTool, lastModefiedCell) = (Tools.SelectTool, cellData);
    }

    /// <summary>Doing it again would change nothing, or undo it.</summary>
    public bool WasSameToolOnSameCellApplyed(CellConfigData cellData) => lastApplyedTool == Tools.SelectTool && lastModefiedCell == cellData;
}
