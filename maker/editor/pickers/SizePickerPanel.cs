using Redactor.Restrictions;

namespace Redactor;

public sealed class SizePickerPanel : BasePickerPanel<ComplexElementType>
{
    protected override ComplexElementType DefaultSelectedValue => ComplexElementType.ComplexElement_1x1;

    protected override IEnumerable<ComplexElementType> Values => PickerLimitations.ElementSizes.Values.SelectMany(static sizes => sizes).Distinct();

    protected override ElementTool? CorrectToolForItem(ElementTool? tool, ComplexElementType value) =>
        tool != null && PickerLimitations.ElementSizes.GetValueOrDefault(tool.Type)?.Contains(value) == true ? new(tool.Type) { Size = value } : null;
}
