/// <summary>Whether the Lucky Box can be played.</summary>
public enum LuckyBoxState
{
    NotAvailable = 0,
    AvailableNow = 1,

    /// <summary>After the pause between two games.</summary>
    AvailableInDelay = 2,

    /// <summary>Tomorrow: today's games are used up.</summary>
    AvailableInDay = 3,
}
