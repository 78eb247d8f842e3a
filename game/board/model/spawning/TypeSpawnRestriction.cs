namespace Loc.Models;

/// <summary>
/// How one kind may spawn: how many in all and at once, and a window, counted in draws since it last spawned,
/// within which it gets likelier, and after which it is all but certain.
/// </summary>
public sealed class TypeSpawnRestriction
{
    const float MAGIC_CONST = 2;
    const float MAX_PROBABILITY = 999999;

    readonly TypeConfigData config;

    /// <summary>How many may still spawn.</summary>
    public int Total { get; private set; }
    public int MaxOnField { get; }
    public int MaxMoves { get; }
    public int MinMoves { get; }
    public bool HasTotal { get; }
    public bool HasMaxOnField => MaxOnField > 0;
    public bool HasMovesRestriction { get; }

    /// <summary>Draws since this kind last spawned.</summary>
    public int CurrentMoves { get; private set; }

    public TypeSpawnRestriction(TypeConfigData config)
    {
        this.config = config;
        (Total, MaxOnField, HasTotal) = (config.Total, config.MaxOnField, config.Total > 0);
        HasMovesRestriction = config.MaxMoves >= config.MinMoves && (config.MaxMoves > 0 || config.MinMoves > 0);
        if (HasMovesRestriction) (MaxMoves, MinMoves) = (config.MaxMoves, config.MinMoves);
    }

    /// <summary>The weight of this kind in a draw, where each colour of the simple pieces weighs 1.</summary>
    public float Probability
    {
        get
        {
            if (MinMoves == 0 && MaxMoves == 0) return 1;
            if (CurrentMoves < MinMoves) return 0;
            if (CurrentMoves >= MaxMoves) return MAX_PROBABILITY;
            return (CurrentMoves - MinMoves + 1f) / (MaxMoves - MinMoves + 1f) * MAGIC_CONST + 1;
        }
    }

    public void OnElementSpawned()
    {
        CurrentMoves = 0;
        Total--;
    }

    public void IncrementMoves() => CurrentMoves++;

    public void Reset() => (CurrentMoves, Total) = (0, config.Total);
}
