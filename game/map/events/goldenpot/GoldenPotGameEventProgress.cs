using System.Text.Json.Serialization;

namespace Gameplay.GoldenPot;

/// <summary>What a pot holds, and what the player has seen of it.</summary>
public sealed class GoldenPotGameEventProgress
{
    public GoldenPotGameEvent.PotState CurrentState { get; set; }

    /// <summary>The states for which the pot has shown itself on the map.</summary>
    public List<GoldenPotGameEvent.PotState> ForceShowedOnStates { get; set; } = [];
    public int CurrentValue { get; set; }
    public bool HasStarted { get; set; }
    public bool HasEnded { get; set; }
    public bool ShowedWelcome { get; set; }

    /// <summary>Whose pot it is.</summary>
    public string? PlayerId { get; set; }

    [JsonIgnore(Condition = JsonIgnoreCondition.Never)]
    public bool ShowedForceWindowForCurrectProgress => ForceShowedOnStates.Contains(CurrentState);
}
