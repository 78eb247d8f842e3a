using Redactor.Restrictions;

namespace Redactor;

public sealed class DirectionPickerPanel : BasePickerPanel<Directions>
{
    protected override Directions DefaultSelectedValue => Directions.Up;

    protected override IEnumerable<Directions> Values => [Directions.Up, Directions.Right, Directions.Down, Directions.Left];

    protected override bool IsPanelActive(ElementType type) => PickerLimitations.ElementDirections.ContainsKey(type);

    protected override ElementTool? CorrectToolForItem(ElementTool? tool, Directions value) =>
        tool != null && PickerLimitations.ElementDirections.GetValueOrDefault(tool.Type)?.Contains(value) == true
            ? new(tool.Type) { Direction = value, Color = tool.Color, IsRandom = tool.IsRandom, Size = tool.Size }
            : null;
}
