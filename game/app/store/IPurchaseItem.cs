/// <summary>Anything that is sold for money.</summary>
public interface IPurchaseItem
{
    /// <summary>Its name at the platform.</summary>
    string StoreId { get; }

    /// <summary>In US dollars, for as long as the platform has not named its own price.</summary>
    decimal DefaultPrice { get; }

    /// <summary>How many of each item the buyer gets.</summary>
    IReadOnlyDictionary<ItemType, int> Items { get; }

    string LocalizedPrice => App.Controllers.Store.GetLocalizedPriceString(StoreId);
}
