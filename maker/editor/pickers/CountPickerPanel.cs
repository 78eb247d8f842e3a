using Redactor.Restrictions;

namespace Redactor;

/// <summary>Chooses hit points.</summary>
public sealed class CountPickerPanel : BasePickerPanel<int>
{
    protected override int DefaultSelectedValue => 1;

    protected override IEnumerable<int> Values => Enumerable.Range(1, PickerLimitations.ElementMaxCounts.Values.Max());

    protected override ElementTool? CorrectToolForItem(ElementTool? tool, int value) =>
        tool != null
            && value <= PickerLimitations.ElementMaxCounts.GetValueOrDefault(tool.Type)
                ? new(tool.Type) { Health = value, Direction = tool.Direction }
                : null;
}
