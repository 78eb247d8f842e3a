namespace Redactor.Restrictions;

/// <summary>Baskets wait for something that can fall into them.</summary>
public sealed class DropDownElementRestriction() : SimpleRestriction("Basket exits but there is no DropDownElements")
{
    static readonly ElementType[] DropDownElementTypes = [ElementType.DropDownFloated, ElementType.DropDown];

    static readonly ElementType[] BasketsTypes =
        [ElementType.DropDownColumnBasket, ElementType.DropDownFieldBasket, ElementType.DropDownThroughBasket];

    protected override bool Check() => !On(Layer.Back).Concat(On(Layer.Fore)).Any(static data => BasketsTypes.Contains(data.Element))
        || On(Layer.Match).Any(static data => DropDownElementTypes.Contains(data.Element))
        || DropDownElementTypes.Any(type => LevelData.SpawnTypes.GetConfigData(type) is { IsActive: true, Total: > 0 });
}
