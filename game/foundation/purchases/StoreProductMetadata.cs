namespace Core;

/// <summary>One product as it is registered with the platform.</summary>
/// <param name="id">Its name at the platform.</param>
/// <param name="price">In US dollars, for as long as the platform has not named its own price.</param>
/// <param name="isConsumable">It can be bought again and again; else it is the player's for good.</param>
public sealed record StoreProductMetadata(string id, decimal price, bool isConsumable = true);
