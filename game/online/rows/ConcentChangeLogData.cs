namespace Orvane;

/// <summary>A change of the player's consent to personal adverts that waits to be sent; the date is UTC.</summary>
public sealed record ConcentChangeLogData(bool state, string date);
