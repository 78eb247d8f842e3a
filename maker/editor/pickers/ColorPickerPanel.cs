using Redactor.Restrictions;

namespace Redactor;

public sealed class ColorPickerPanel : BasePickerPanel<byte>
{
    /// <summary>Stands for a colour that is drawn when the level begins.</summary>
    public const byte Random = byte.MaxValue;

    protected override byte DefaultSelectedValue => 0;

    protected override IEnumerable<byte> Values => [0, 1, 2, 3, 4, 5, 6, Random];

    protected override ElementTool? CorrectToolForItem(ElementTool? tool, byte value) =>
        tool != null && PickerLimitations.ColoredElements.Contains(tool.Type)
            ? new(tool.Type) { Color = value == Random ? (byte)0 : value, IsRandom = value == Random, Direction = tool.Direction }
            : null;
}
