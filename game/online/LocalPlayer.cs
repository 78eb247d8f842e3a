namespace Orvane;

/// <summary>
/// The player as this device knows it: progress, belongings, and what is allowed. The cloud layer keeps nothing of it a second time, it asks
/// here. This base has nobody; the game provides the one that keeps the player's progress.
/// </summary>
public class LocalPlayer
{
    public static LocalPlayer Current => Host.One<LocalPlayer>();

    /// <summary>Without it nothing goes to the server.</summary>
    public virtual bool HasAcceptedPolicy => false;
    public virtual bool SendsErrors => false;

    /// <summary>UTC.</summary>
    public virtual DateTime InstallDate => default;

    /// <summary>The highest level that was won.</summary>
    public virtual int MaxDoneLevel => 0;

    /// <summary>How many hammers, bombs and colour boosters there are.</summary>
    public virtual IReadOnlyList<int> BoosterCounts { get; set; } = [0, 0, 0];

    /// <summary>So many diamonds one of each costs.</summary>
    public virtual IReadOnlyList<int> BoosterPrices => [0, 0, 0];

    public virtual (int Score, int Stars) GetResult(int level) => default;

    /// <summary>Takes over what was done better on another device, all at once. Nothing that was done here is lost by it.</summary>
    public virtual void TakeBetter(int maxDoneLevel, IReadOnlyCollection<(int Level, int Score, int Stars)> results) { }
}
