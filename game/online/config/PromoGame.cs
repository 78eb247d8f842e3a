namespace Orvane;

/// <summary>Another game of the makers.</summary>
/// <param name="Name">What its pictures are called.</param>
/// <param name="Id">Its place in the store.</param>
public sealed record PromoGame(string Name, string Id);
