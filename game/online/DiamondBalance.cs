namespace Orvane;

/// <summary>Earned (virtual) and bought (real) diamonds.</summary>
public readonly record struct DiamondBalance(int Earned, int Bought)
{
    public int Total => Earned + Bought;

    public static DiamondBalance operator +(DiamondBalance one, DiamondBalance other) => new(one.Earned + other.Earned, one.Bought + other.Bought);

    public static DiamondBalance operator -(DiamondBalance one, DiamondBalance other) => new(one.Earned - other.Earned, one.Bought - other.Bought);

    /// <summary>What is left after a payment, which takes the earned ones first.</summary>
    public DiamondBalance Pay(int count) => new(Math.Max(0, Earned - count), Bought - Math.Max(0, count - Earned));

    /// <summary>What is below nothing counts as nothing.</summary>
    public DiamondBalance AtLeastNone() => new(Math.Max(0, Earned), Math.Max(0, Bought));
}
