using Redactor.Restrictions;

namespace Redactor;

public sealed class DirectionPickerPanel : BasePickerPanel<Directions>
{
    protected override Directions DefaultSelectedValue => Directions.Up;

    protected override IEnumerable<Directions> Values => [Directions.Up, Directions.Right, Directions.Down, Directions.Left];

    /// <summary>Whatever gets its colour by chance gets its direction so as well.</summary>
    protected override ElementTool? CorrectToolForItem(ElementTool? tool, Directions value) =>
        tool is { IsRandom: false } && PickerLimitations.ElementDirections.GetValueOrDefault(tool.Type)?.Contains(value) == true
            ? new(tool.Type) { Direction = value, Color = tool.Color, Size = tool.Size }
            : null;
}
