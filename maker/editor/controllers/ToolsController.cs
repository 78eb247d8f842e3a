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
        var type = element.ElementType;
        var color = ColorPicker?.GetPickerValue(type, 0) ?? 0;
        var size = SizePicker?.GetPickerValue(type, ComplexElementType.NULL) ?? ComplexElementType.NULL;
        Tools.Select(new ElementTool(type)
        {
            Color = color == ColorPickerPanel.Random ? (byte)0 : color,
            IsRandom = color == ColorPickerPanel.Random,
            Direction = DirectionPicker?.GetPickerValue(type, Directions.Up) ?? Directions.Up,
            Size = size == ComplexElementType.NULL ? element.Size : size,
            Health = CountPicker?.GetPickerValue(type, 0) ?? 0,
            Layer = element.Layer,
        });
    }

    public void Apply(CellConfigData cellData)
    {
        Tools.SelectTool.Apply(cellData);
        (lastApplyedTool, lastModefiedCell) = (Tools.SelectTool, cellData);
    }

    /// <summary>Doing it again would change nothing, or undo it.</summary>
    public bool WasSameToolOnSameCellApplyed(CellConfigData cellData) => lastApplyedTool == Tools.SelectTool && lastModefiedCell == cellData;
}
