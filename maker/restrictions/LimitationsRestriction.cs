namespace Redactor.Restrictions;

/// <summary>The level was drawn outside of the editor and gives an element what the editor would not: there may be no picture for it.</summary>
public sealed class LimitationsRestriction : BaseRestriction
{
    const string Error = "Element with impossible settings: ";
    const string GravityError = "Only gravitation belongs on the gravity layer: ";

    public override List<string> GetRestrictions(LevelConfigData data)
    {
        var errors = base.GetRestrictions(data);
        foreach (var point in Grid.GetPoints())
            foreach (var (layer, element) in Grid[point].Layers)
            {
                if (!IsPossible(element)) errors.Add($"{Error}{element.Element} {point}");
                if (layer == Layer.Gravity && element.Element != ElementType.Gravitation) errors.Add($"{GravityError}{element.Element} {point}");
            }
        return errors;
    }

    static bool IsPossible(LayerConfigData data) =>
        (!PickerLimitations.ElementMaxCounts.TryGetValue(data.Element, out var most) || data.Hp <= most)
        && (data.Direction == Directions.Up || data.IsRandomColor
            || PickerLimitations.ElementDirections.TryGetValue(data.Element, out var directions) && directions.Contains(data.Direction))
        && (!data.IsComplexElement || data.Element == ElementType.ElementsBasketBlocker
            || PickerLimitations.ElementSizes.TryGetValue(data.Element, out var sizes) && sizes.Contains(data.ComplexElementType))
        && (data.Color == 0 || PickerLimitations.ColoredElements.Contains(data.Element));
}
