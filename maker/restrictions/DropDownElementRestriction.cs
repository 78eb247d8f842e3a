namespace Redactor.Restrictions;

/// <summary>Baskets wait for something that can fall into them.</summary>
public sealed class DropDownElementRestriction() : SimpleRestriction("Basket exits but there is no DropDownElements")
{
    protected override bool Check() => !On(Layer.Back).Concat(On(Layer.Fore)).Any(static data => ElementTypeMap.IsBasket(data.Element))
        || On(Layer.Match).Any(static data => ElementTypeMap.IsDropDown(data.Element))
        || LevelData.SpawnTypes.TryMargeWithDefaultList()
            .Exists(static spawn => spawn is { IsActive: true, Total: > 0 } && ElementTypeMap.IsDropDown(spawn.Type));
}
