/// <summary>One pack of diamonds in the shop. The whole row buys it.</summary>
public sealed class PurchaseItem : DataContextItem<StorePurchaseData>
{
    [Bind] readonly Label countText = null!;
    [Bind] readonly PurchaseButton purchaseButton = null!, largePurchaseButton = null!;
    [Bind] readonly SceneObject bestOfferPanel = null!;

    protected override void OnInitialize()
    {
        purchaseButton.Initialize(ContextData);
        largePurchaseButton.Initialize(ContextData);
        bestOfferPanel.IsOn = ContextData.IsSuperDeal;
        countText.Text = $"{ContextData.Items.Values.First()}";
        new ImageDictionary<StorePurchaseType>(Object, "iconObjects").ShowOnly(ContextData.PurchaseType);
    }
}
