namespace Loc.Models.Progress;

/// <summary>The counters of a level, from which goals and score read.</summary>
public sealed class LocProgress
{
    public CycleProgress Cycle { get; } = new();

    /// <summary>What is left of a timed level's budget.</summary>
    public ActiveData<int> Time { get; } = new(0);

    /// <summary>Moves left.</summary>
    public ActiveData<int> Turns { get; } = new(0);

    /// <summary>Moves made.</summary>
    public ActiveData<int> TurnsSpent { get; } = new(0);

    /// <summary>How often the board has come to rest, once before the first move included.</summary>
    public ActiveData<int> Cycles { get; } = new(0);
    public ActiveData<int> SuperMode { get; } = new(0);

    /// <summary>Pieces destroyed, by colour.</summary>
    public AutoProgress<int> TotalDestroyedColors { get; } = new();
    public AutoProgress<ElementType> TotalDestroyedElements { get; } = new();
    public AutoProgress<ElementType> TotalTriggeredElements { get; } = new();

    /// <summary>Bomb combinations that went off, by their command in the table of reactions.</summary>
    public AutoProgress<ICommand> TotalExecutedGyperReactions { get; } = new();

    /// <summary>The boosters used, in order.</summary>
    public List<BoosterUsedData> totalUsedBoosters { get; } = [];

    public void OnBoosterUsed(BoosterType type) => totalUsedBoosters.Add(new(type, TurnsSpent.Value));
}
